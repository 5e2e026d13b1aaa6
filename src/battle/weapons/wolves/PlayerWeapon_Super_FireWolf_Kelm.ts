import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { CoolDownWeapon } from "../CoolDownWeapon";
import { directionAt } from "../directions";
import { EmberWolf } from "./EmberWolf";
import { PlayerBullet_Super_FireWolf_Kelm } from "./PlayerBullet_Super_FireWolf_Kelm";
import { placeInPack } from "./SpiritWolf";

/** Calls the leader of the wolves, out of whom a whole pack comes. */
export class PlayerWeapon_Super_FireWolf_Kelm extends CoolDownWeapon {
  protected readonly pools = [Asset.APK_Obj_Super_FireWolf, Asset.APK_Obj_Super_FireWolf_Pack].map((key) => ({
    key,
    count: 1,
  }));

  override onFire(): void {
    const leader = this.takeBullet(Asset.APK_Obj_Super_FireWolf, PlayerBullet_Super_FireWolf_Kelm);
    if (!leader) return;
    const { x, y } = placeInPack();
    leader.node.setPosition(this.player.x + x, this.player.y + y);
    leader.node.scale = this.bulletScale;
    leader.onInit(this, (at) => this.letPackOut(at));
  }

  /** All around the place. */
  private letPackOut(at: Readonly<Vec2>): void {
    for (let i = 0; i < this.bulletCount; i++) {
      const wolf = this.takeBullet(Asset.APK_Obj_Super_FireWolf_Pack, EmberWolf);
      if (!wolf) continue;
      const { x, y } = directionAt((2 * Math.PI * i) / this.bulletCount);
      wolf.node.setPosition(at.x + x * Tuning.FireWolf_StayRange, at.y + y * Tuning.FireWolf_StayRange);
      wolf.node.scale = 0.5 * this.bulletScale;
      wolf.onInit(this);
    }
  }
}

registerWeapon(WeaponType_Kelm.Super_FireWolf, PlayerWeapon_Super_FireWolf_Kelm);
