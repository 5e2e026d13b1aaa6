import { assets } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "./Entrance";

/** Leads to the small games, in builds that have them. */
export class MorePlayBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return assets.bundleNames.includes(Asset.BN_MorePlay);
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_MorePlay);
  }
}
