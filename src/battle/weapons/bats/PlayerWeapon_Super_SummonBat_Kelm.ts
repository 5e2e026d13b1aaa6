import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_SummonBat_Kelm } from "./PlayerWeapon_SummonBat_Kelm";

/** Its swarms outlive their prey, but there are never too many of them. */
export class PlayerWeapon_Super_SummonBat_Kelm extends PlayerWeapon_SummonBat_Kelm {
  protected override readonly bulletKey = Asset.APK_Obj_Super_SummonBat;
  protected override readonly mostSwarms = Tuning.SummonBat_Super_MaxCount;
}

registerWeapon(WeaponType_Kelm.Super_SummonBat, PlayerWeapon_Super_SummonBat_Kelm);
