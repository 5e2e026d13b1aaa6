import { CLICK, Component, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { offerVideo } from "./offerVideo";

/** Names of the offers, by the codes of their buffs. */
const LABELS = ["25-开局buff-磁铁", "26-开局buff-移速", "27-开局buff-免死"];

/** Offers one of three gifts for the battle that is about to begin. */
export class StartBuffView_Kelm extends Component {
  btn_magnet!: Node;
  btn_moveSpeed!: Node;
  btn_revive!: Node;
  btn_close!: Node;
  /** Taps count. */
  isCanCtrl = false;

  override onEnable(): void {
    for (const [code, button] of this.gifts.entries()) button.on(CLICK, () => this.take(code), this);
    this.btn_close.on(CLICK, this.onClose, this);
    this.isCanCtrl = true;
  }

  override onDisable(): void {
    for (const button of [...this.gifts, this.btn_close]) button.offTarget(this);
  }

  /** By the codes of their buffs. */
  private get gifts(): Node[] {
    return [this.btn_magnet, this.btn_moveSpeed, this.btn_revive];
  }

  private take(code: number): void {
    if (!this.isCanCtrl) return;
    AudioMag.getInstance().click();
    offerVideo(this, LABELS[code] as string, () => {
      Data.onEnableStartBuff([code]);
      this.close();
    });
  }

  private onClose(): void {
    if (!this.isCanCtrl) return;
    AudioMag.getInstance().click();
    this.close();
  }

  private close(): void {
    this.node.active = false;
    Messages.onCloseStartBuffView.executeDelegates();
  }
}
