import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { Entrance } from "../../home/Entrance";
import { isUnlocked } from "../../home/FunctionUnlockManager_Kelm";

/** Leads to the pass. */
export class ShowThePassDiaBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return isUnlocked(Feature.Function_thePass);
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_ThePass);
  }
}
