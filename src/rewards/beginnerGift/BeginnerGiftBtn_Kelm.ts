import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { Entrance } from "../../home/Entrance";
import { isUnlocked } from "../../home/FunctionUnlockManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { isTodayOpen } from "./beginnerGift";

/** Leads to the gifts for the first days until the last is taken. */
export class BeginnerGiftBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return isUnlocked(Feature.Function_beginnerGift) && !LocalDataManager_Kelm.getInstance().beginnerGift_isGotAll();
  }

  protected override isWaiting(): boolean {
    return isUnlocked(Feature.Function_beginnerGift) && isTodayOpen();
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_BeginnerGift);
  }
}
