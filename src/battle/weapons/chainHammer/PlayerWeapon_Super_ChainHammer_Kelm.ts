import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_ChainHammer_Kelm } from "./PlayerWeapon_ChainHammer_Kelm";

/** Swings the giant hammer. */
export class PlayerWeapon_Super_ChainHammer_Kelm extends PlayerWeapon_ChainHammer_Kelm {
  protected override readonly bulletKey = Asset.APK_Obj_Super_ChainHammer;
}

registerWeapon(WeaponType_Kelm.Super_ChainHammer, PlayerWeapon_Super_ChainHammer_Kelm);
