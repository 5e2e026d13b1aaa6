import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Entrance } from "../../menu/entrances/Entrance";
import { WeaponSignUtils_Kelm } from "./WeaponSignUtils_Kelm";

/** Leads to the weapon's sign-in, from the third chapter on and until nothing is left there. */
export class ShowWeaponSignBtn_Kelm extends Entrance {
  override isOffered(): boolean {
    WeaponSignUtils_Kelm.beginDay();
    return WeaponSignUtils_Kelm.isUnlocked() && !WeaponSignUtils_Kelm.isEverythingTaken();
  }

  protected override isWaiting(): boolean {
    return WeaponSignUtils_Kelm.isUnlocked() && WeaponSignUtils_Kelm.isAnythingOpen();
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_WeaponSign);
  }
}
