import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../home/Entrance";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { timeExplored } from "./exploration";

/** Leads to what the hero has gathered meanwhile. */
export class ExploreBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return LocalDataManager_Kelm.getInstance().playerData.isUnlockExplore;
  }

  protected override isWaiting(): boolean {
    return timeExplored() > 60;
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_Explore);
  }
}
