import { Component, type Label, type Node, type ProgressBar, stopTweens, tween } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

const FILLING = 0.2;

/** Health of the wall, and of its shield if it has one. */
export class PlayerHpBar_BP_Kelm_MorePlay extends Component {
  fill!: ProgressBar;
  lbl!: Label;
  /** The row of the shield. */
  dunpai!: Node;
  fill_shield!: ProgressBar;
  lbl_shield!: Label;

  override onLoad(): void {
    Messages.onRefreshHpBar.heardBy(this, this.onRefreshHp);
    Messages.onRefreshShield.heardBy(this, this.onRefreshShield);
    this.onRefreshShield(0, 1);
  }

  private onRefreshHp(health: number, most: number): void {
    show(this.fill, this.lbl, health, most);
  }

  private onRefreshShield(shield: number, most: number): void {
    this.dunpai.opacity = shield > 0 ? 255 : 0;
    show(this.fill_shield, this.lbl_shield, shield, most);
  }
}

function show(bar: ProgressBar, label: Label, value: number, most: number): void {
  label.text = String(Math.floor(value));
  stopTweens(bar);
  tween(bar)
    .to(FILLING, { progress: value / most })
    .start();
}
