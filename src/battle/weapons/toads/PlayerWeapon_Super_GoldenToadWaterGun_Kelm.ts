import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_GoldenToadWaterGun_Kelm } from "./PlayerWeapon_GoldenToadWaterGun_Kelm";

/** A whole ring of toads, all of gold. */
export class PlayerWeapon_Super_GoldenToadWaterGun_Kelm extends PlayerWeapon_GoldenToadWaterGun_Kelm {
  protected override readonly look = "gold";
}

registerWeapon(WeaponType_Kelm.Super_GoldenToadWaterGun, PlayerWeapon_Super_GoldenToadWaterGun_Kelm);
