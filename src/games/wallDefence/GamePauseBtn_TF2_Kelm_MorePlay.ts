import { Component } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { answerTaps } from "../../framework/widgets/answerTaps";

export class GamePauseBtn_TF2_Kelm_MorePlay extends Component {
  override onLoad(): void {
    answerTaps(this.node, () => Messages.onShowGamePauseUI.executeDelegates(), this);
  }
}
