import { CLICK, type Label, type Node } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { areKeysFree, FREE_KEYS, giveKeys, takeFreeKeys } from "./keyChests";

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
    this.lbl_count.text = `×${isFree ? FREE_KEYS : FOR_VIDEO}`;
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
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    takeFreeKeys();
    this.close();
  }

  private onTouchVideoBtn(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    watchVideo("5-钥匙宝箱", () => {
      giveKeys(FOR_VIDEO);
      this.close();
    });
  }
}
