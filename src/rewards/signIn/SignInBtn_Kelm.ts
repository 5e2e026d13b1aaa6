import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../home/Entrance";
import { isEveryDaySigned, isTodayOpen } from "./almanac";

/** Leads to the almanac until all its days are signed. */
export class SignInBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    return !isEveryDaySigned();
  }

  protected override isWaiting(): boolean {
    return isTodayOpen();
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_Signin);
  }
}
