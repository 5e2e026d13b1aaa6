import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_RollingLightning_Kelm } from "./PlayerWeapon_RollingLightning_Kelm";

/** Thunder that gathers faster and rolls closer together. */
export class PlayerWeapon_Super_RollingLightning_Kelm extends PlayerWeapon_RollingLightning_Kelm {
  protected override readonly fireInterval = 0.2;
  protected override readonly intervalAngle = 15;
  protected override readonly bulletKey = Asset.APK_Obj_Super_RollingLightning;
}

registerWeapon(WeaponType_Kelm.Super_RollingLightning, PlayerWeapon_Super_RollingLightning_Kelm);
