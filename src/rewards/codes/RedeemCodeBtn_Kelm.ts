import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../home/Entrance";

/** Leads to where codes are worth something. */
export class RedeemCodeBtn_Kelm extends Entrance {
  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_RedeemCode);
  }
}
