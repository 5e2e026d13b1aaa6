import { CLICK, type Label, type Node } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { areKeysFree, giveKeys } from "./keyChests";

const FREE = 20;
const FOR_VIDEO = 30;

/** A chest of keys: once a day for nothing, and for a video whenever somebody likes. */
export class DailyGiftDia_Kelm extends BaseUIDialog_Kelm {
  btn_free!: Node;
  btn_video!: Node;
  lbl_count!: Label;

  onInit(): void {
    const isFree = areKeysFree();
    this.btn_free.active = isFree;
    this.btn_video.active = !isFree;
    this.lbl_count.text = `×${isFree ? FREE : FOR_VIDEO}`;
  }

  protected onInitEvent(): void {
    this.btn_free.on(CLICK, this.onClickBtn_free, this);
    this.btn_video.on(CLICK, this.onTouchVideoBtn, this);
  }

  protected onRemoveEvent(): void {
    this.btn_free.off(CLICK, this.onClickBtn_free, this);
    this.btn_video.off(CLICK, this.onTouchVideoBtn, this);
  }

  private onClickBtn_free(): void {
    if (!globalThis.isCanCtrl || !areKeysFree()) return;
    AudioMag.getInstance().click();
    const { playerData, today } = LocalDataManager_Kelm.getInstance();
    playerData.lastFreeDailyGift = today;
    this.onGetReward(FREE);
    Messages.onHideRedPoint.executeDelegates(Dot.Btn_FreeKeyBox);
  }

  private onTouchVideoBtn(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    watchVideo("5-钥匙宝箱", () => this.onGetReward(FOR_VIDEO));
  }

  private onGetReward(keys: number): void {
    const { playerData, now } = LocalDataManager_Kelm.getInstance();
    playerData.lastDailyGiftTime = now;
    giveKeys(keys);
    this.close();
  }
}
