import { Component, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { answerTaps } from "../../framework/widgets/answerTaps";

/** Names of the offers, by the codes of their buffs. */
const LABELS = ["25-开局buff-磁铁", "26-开局buff-移速", "27-开局buff-免死"];

/** Offers one of three gifts for the battle that is about to begin. */
export class StartBuffView_Kelm extends Component {
  btn_magnet!: Node;
  btn_moveSpeed!: Node;
  btn_revive!: Node;
  btn_close!: Node;

  override onLoad(): void {
    for (const [code, button] of this.gifts.entries()) answerTaps(button, () => this.take(code), this, "deliberate");
    answerTaps(this.btn_close, this.close, this);
  }

  /** By the codes of their buffs. */
  private get gifts(): Node[] {
    return [this.btn_magnet, this.btn_moveSpeed, this.btn_revive];
  }

  private take(code: number): void {
    watchVideo(LABELS[code] as string, () => {
      Data.onEnableStartBuff([code]);
      this.close();
    });
  }

  private close(): void {
    this.node.active = false;
    Messages.onCloseStartBuffView.executeDelegates();
  }
}
