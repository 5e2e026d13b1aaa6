import { Component, type Node, type Skeleton, stopTweens, type TrackEntry, tween } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { flare } from "../shared/motions";
import { read } from "./BlackBoard_TF2_Kelm_Moreplay";
import { ConfigUtils_TF2_Kelm_MorePlay as Rules } from "./ConfigUtils_TF2_Kelm_MorePlay";
import { TF2_BBType as BB } from "./Enum_TF2_Kelm_MorePlay";

/** The bow jerks back so far at a shot. */
const RECOIL = { way: -26, seconds: 0.03, back: 0.1 };

/** The hero at the great bow on the wall. */
export class Player_TF2_Kelm_MorePlay extends Component {
  spine!: Skeleton;
  /** The bow. */
  actNode!: Node;
  /** Where the bolts begin. */
  firePoint!: Node;
  /** Light that comes with a gift. */
  shine!: Node;

  override onLoad(): void {
    Data.PlayerNode = this.node;
    this.spine.onComplete = (entry) => this.onAnimComplete(entry);
    Messages.onPlayerPlayAttackAni.heardBy(this, this.onPlayAttackAni);
  }

  override update(): void {
    this.spine.isPaused = Data.isGamePause;
  }

  /** The faster he shoots, the faster he moves. */
  onPlayAttackAni(): void {
    const speed = read(this.node, BB.FireSpeed);
    const entry = this.spine.restart("atk", false);
    if (entry) entry.speed = Math.min(Rules.MaxFireSpeed, Math.max(speed, Rules.JSB_FireSpeed)) / Rules.JSB_FireSpeed;
    const { actNode } = this;
    stopTweens(actNode);
    tween(actNode).to(RECOIL.seconds, { y: RECOIL.way }).to(RECOIL.back, { y: 0 }, "quadOut").start();
  }

  onPlayIdleAni(): void {
    this.spine.play("idle");
  }

  private onAnimComplete({ name }: TrackEntry): void {
    if (name === "atk") this.onPlayIdleAni();
  }

  /** A gift has come to him. */
  onTakeDoor(): void {
    flare(this.shine);
  }
}
