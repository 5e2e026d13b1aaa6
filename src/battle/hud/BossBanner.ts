import { type ClipPlayer, Component, type Label, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";

/** Above the hero and below him. */
const HIGH = 400;
const LOW = -350;

/** Calls out who has stepped into the ring. */
export class BossBanner extends Component {
  lbl_name!: Label;
  /** Seen when he has come before. */
  again!: Node;
  player!: ClipPlayer;

  override onEnable(): void {
    Messages.onBossComes.heardBy(this, this.announce);
  }

  /** On the side of the screen where the boss is not. */
  private announce(boss: Node, name: string): void {
    this.node.y = boss.y < Data.PlayerNode.y ? HIGH : LOW;
    this.lbl_name.text = name;
    this.again.active = boss.getComponent(BaseEnemy_Kelm)?.enemyData.isBack === true;
    this.player.play("announce");
  }
}
