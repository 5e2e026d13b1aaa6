import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../home/Entrance";
import { areKeysFree } from "./keyChests";

/** Leads to the chest of keys. */
export class ShowDailyDiaBtn_Kelm extends Entrance {
  protected override isWaiting(): boolean {
    return areKeysFree();
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_DailyGift);
  }
}
