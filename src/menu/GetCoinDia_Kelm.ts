import type { Node } from "#engine";
import { Config_Kelm } from "../data/Config_Kelm";
import { ItemType_Kelm as Item } from "../data/Enums_Kelm";
import { AudioMag } from "../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../framework/dialogs/BaseUIDialog_Kelm";
import { watchVideo } from "../framework/platform/watchVideo";
import { updateItemValue } from "../home/flyHome";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

export const COINS = 6000;

/** Offers a video to a player who cannot pay. */
export class GetCoinDia_Kelm extends BaseUIDialog_Kelm {
  btn_video!: Node;
  btn_close!: Node;
  /** The picture of what is offered. */
  coins!: Node;

  onInit(): void {}

  protected onInitEvent(): void {
    this.wire(this.btn_video, () => watchVideo("44-获取金币", () => this.reward()), "deliberate");
    this.wire(this.btn_close, this.close);
  }

  private reward(): void {
    const records = LocalDataManager_Kelm.getInstance();
    AudioMag.getInstance().playSound(Config_Kelm.SEF_PickUp_Coin);
    records.playerData.item_addCountById(Item.c_coin, COINS);
    updateItemValue(this.coins, Item.c_coin, COINS);
    this.close();
  }
}
