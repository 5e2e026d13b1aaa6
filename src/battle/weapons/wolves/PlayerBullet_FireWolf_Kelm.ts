import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { SpiritWolf } from "./SpiritWolf";

/** One of the pack. */
export class PlayerBullet_FireWolf_Kelm extends SpiritWolf {
  protected readonly poolKey: string = Asset.APK_Obj_FireWolf;

  onInit(weapon: BasePlayerWeapon_Kelm): void {
    this.begin(weapon);
  }
}
