import { Component } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { answerTaps } from "../../framework/widgets/answerTaps";

export class GamePauseBtn_TF2_Kelm_MorePlay extends Component {
  override onEnable(): void {
    answerTaps(this.node, () => Messages.onShowGamePauseUI.executeDelegates(), this);
  }

  override onDisable(): void {
    this.node.offTarget(this);
  }
}
