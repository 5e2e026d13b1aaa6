import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import type { PoolSpec } from "../../../framework/pools/NodepoolUtils_Kelm";
import { directionAt } from "../directions";
import { PlayerBullet_Super_LionRoar_Small_Kelm } from "./PlayerBullet_Super_LionRoar_Small_Kelm";
import { PlayerWeapon_LionRoar_Kelm } from "./PlayerWeapon_LionRoar_Kelm";

const DRAGONS = 8;

/** A palm comes down from the sky, and dragons leave from under it to all sides. */
export class PlayerWeapon_Super_LionRoar_Kelm extends PlayerWeapon_LionRoar_Kelm {
  protected override readonly roarKey = Asset.APK_Obj_Super_LionRoar;

  protected override get pools(): readonly PoolSpec[] {
    return [...super.pools, { key: Asset.APK_Obj_Super_LionRoarSmall, count: DRAGONS }];
  }

  override onFire(): void {
    super.onFire();
    this.onFireSamllBullet(this.player);
  }

  onFireSamllBullet({ x, y }: Vec2): void {
    for (let i = 0; i < DRAGONS; i++) {
      const dragon = this.takeBullet(Asset.APK_Obj_Super_LionRoarSmall, PlayerBullet_Super_LionRoar_Small_Kelm);
      if (!dragon) continue;
      dragon.node.setPosition(x, y);
      dragon.onInit(this, directionAt(Math.PI / 2 + (i * 2 * Math.PI) / DRAGONS));
    }
  }
}

registerWeapon(WeaponType_Kelm.Super_LionRoar, PlayerWeapon_Super_LionRoar_Kelm);
