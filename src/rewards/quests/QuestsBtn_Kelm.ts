import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../home/Entrance";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** Leads to today's quests, for everybody who has passed the first chapter. */
export class QuestsBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return LocalDataManager_Kelm.getInstance().getChapterProgress(0, 0) >= 2;
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_Quests);
  }
}
