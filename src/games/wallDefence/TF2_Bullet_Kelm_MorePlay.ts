import { type Collider, Component, contains } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { EF_NormalHit_TF2_Kelm_MorePlay } from "./abilities/EF_NormalHit_TF2_Kelm_MorePlay";
import { GAS_Component_TF2_Kelm_MorePlay } from "./abilities/GAS_Component_TF2_Kelm_MorePlay";
import { read } from "./BlackBoard_TF2_Kelm_Moreplay";
import { ConfigUtils_TF2_Kelm_MorePlay as Rules } from "./ConfigUtils_TF2_Kelm_MorePlay";
import { TF2_BBType as BB } from "./Enum_TF2_Kelm_MorePlay";
import { Impacts } from "./Impacts";

/** A bolt of the great bow. It hits once. */
export class TF2_Bullet_Kelm_MorePlay extends Component {
  private preKey = "";
  private readonly moveSpeed = Rules.JSB_BulletMoveSpeed_201;
  /** Sideways, as long as the volley spreads. */
  private offSetX = 0;
  private timer = 0;
  private isFlying = false;

  override onLoad(): void {
    this.node.on(Config.e_OnExitBattleRoundRecoveryGameObjNode, this.onRecovery, this);
  }

  onInit(preKey: string, offSetX = 0): void {
    this.preKey = preKey;
    this.offSetX = offSetX;
    this.timer = 0;
    this.isFlying = true;
  }

  override update(dt: number): void {
    if (Data.isGamePause) return;
    const { node } = this;
    this.timer += dt;
    node.y += this.moveSpeed * dt;
    if (this.timer < Rules.JSB_201MultiFireInterval) node.x += this.offSetX * dt;
    if (!contains(Data.RenderRect, node.x, node.y)) this.onRecovery();
  }

  override onCollisionEnter({ node: target }: Collider): void {
    if (!this.isFlying || target.group !== Config.STR_NodeGroup_Enemy) return;
    const { node } = this;
    Impacts.ins.hit(node.x, node.y);
    this.onRecovery();
    target
      .getComponent(GAS_Component_TF2_Kelm_MorePlay)
      ?.addEffect(EF_NormalHit_TF2_Kelm_MorePlay, powerOfBolt(), node);
  }

  private onRecovery(): void {
    if (!this.isFlying) return;
    this.isFlying = false;
    NodePoolManager.getInstance().recoveryNode(this.preKey, this.node);
  }
}

/** What the hero is too slow to fire makes his bolts stronger. */
function powerOfBolt(): number {
  const { PlayerNode: hero } = Data;
  const excess = Math.max(0, read(hero, BB.FireSpeed) - Rules.MaxFireSpeed);
  return read(hero, BB.Damage) * (1 + Rules.PowerPerSpeed * excess);
}
