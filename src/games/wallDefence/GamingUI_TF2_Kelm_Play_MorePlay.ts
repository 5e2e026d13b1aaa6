import { Component, type Node, pointOn, TOUCH_MOVE, TOUCH_START, type TouchEvent } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { pauseWhenLeft } from "../../framework/widgets/pauseWhenLeft";

/** How far from the middle the hero can go. */
const REACH = 315;

/** Lets the hero follow the finger along the wall, and opens the boards over the game. */
export class GamingUI_TF2_Kelm_Play_MorePlay extends Component {
  pauseUI!: Node;
  resultUI!: Node;
  player!: Node;
  /** Show that he can be dragged, until he was. */
  arrows!: Node;

  override onLoad(): void {
    this.node.on(TOUCH_START, this.onTouch, this);
    this.node.on(TOUCH_MOVE, this.onTouch, this);
    Messages.onShowGamePauseUI.heardBy(this, this.showPause);
    Messages.onShowResultView.heardBy(this, this.showResult);
    pauseWhenLeft(this, this.showPause);
  }

  private onTouch({ touch }: TouchEvent): void {
    if (Data.isGamePause) return;
    const { x } = pointOn(this.node, touch.x, touch.y);
    this.arrows.active = false;
    this.player.x = Math.max(-REACH, Math.min(REACH, x));
  }

  private showPause(): void {
    if (!this.resultUI.active) this.pauseUI.active = true;
  }

  private showResult(): void {
    this.pauseUI.active = false;
    this.resultUI.active = true;
  }
}
