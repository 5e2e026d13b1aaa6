import { CLICK, type Node } from "#engine";
import { Config_Kelm } from "../data/Config_Kelm";
import { ItemType_Kelm as Item } from "../data/Enums_Kelm";
import { AudioMag } from "../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../framework/dialogs/BaseUIDialog_Kelm";
import { holdInput, releaseInput } from "../framework/inputLock";
import { VideoManager } from "../framework/platform/VideoManager";
import { updateItemValue } from "../home/flyHome";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

const COINS = 6000;

/** Offers a video to a player who cannot pay. */
export class GetCoinDia_Kelm extends BaseUIDialog_Kelm {
  btn_video!: Node;
  btn_close!: Node;
  /** The picture of what is offered. */
  coins!: Node;

  onInit(): void {}

  protected onInitEvent(): void {
    this.btn_video.on(CLICK, this.onVideo, this);
    this.btn_close.on(CLICK, this.onClose, this);
  }

  protected override onRemoveEvent(): void {
    this.btn_video.off(CLICK, this.onVideo, this);
    this.btn_close.off(CLICK, this.onClose, this);
  }

  private onVideo(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    holdInput(this);
    VideoManager.getInstance().showVideo(
      "44-获取金币",
      () => this.reward(),
      () => releaseInput(this),
    );
  }

  private reward(): void {
    releaseInput(this);
    const records = LocalDataManager_Kelm.getInstance();
    AudioMag.getInstance().playSound(Config_Kelm.SEF_PickUp_Coin);
    records.playerData.item_addCountById(Item.c_coin, COINS);
    updateItemValue(this.coins, Item.c_coin, COINS);
    this.close();
  }

  protected override onClose(): void {
    if (globalThis.isCanCtrl) super.onClose();
  }
}
