import type { Label, Node } from "#engine";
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
    this.wire(this.btn_free, this.onClickBtn_free, "single");
    this.wire(this.btn_video, this.onTouchVideoBtn, "deliberate");
  }

  private onClickBtn_free(): void {
    takeFreeKeys();
    this.close();
  }

  private onTouchVideoBtn(): void {
    watchVideo("5-钥匙宝箱", () => {
      giveKeys(FOR_VIDEO);
      this.close();
    });
  }
}
