import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_IceDragon_Kelm } from "./PlayerWeapon_IceDragon_Kelm";

/** Gates all around the hero; the ground freezes under the dragons that come out of them. */
export class PlayerWeapon_Super_IceDragon_Kelm extends PlayerWeapon_IceDragon_Kelm {
  protected override readonly dragonKey = Asset.APK_Obj_Super_IceDragon_Dragon;
  protected override readonly distance = 200;

  protected override get pools() {
    return [...super.pools, { key: Asset.APK_Obj_Super_IceDragon_IceBlock, count: 1 }];
  }

  protected override turnOf(gate: number): number {
    return (gate * 360) / this.bulletCount;
  }
}

registerWeapon(WeaponType_Kelm.Super_IceDragon, PlayerWeapon_Super_IceDragon_Kelm);
