import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm } from "../../../data/Config_Gaming_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import type { PoolSpec } from "../../../framework/pools/NodepoolUtils_Kelm";
import { directionAt } from "../directions";
import { KnifeRing } from "./KnifeRing";
import { PlayerBullet_Super_RotatingKnife_Flying_Kelm } from "./PlayerBullet_Super_RotatingKnife_Flying_Kelm";

/** By how much the direction turns from one throw to the next. */
const TURN = 0.314;

/** A faster ring that never breaks, and that throws blades to two sides without end. */
export class PlayerWeapon_Super_RotatingKnife_Kelm extends KnifeRing {
  throwFlyingKnifeTimer = 0;
  /** Where the next throw goes. */
  flyingKnifeRadians = 0;

  protected readonly knifePool = { key: Asset.APK_Obj_Super_Knife, count: 8 };

  protected get rotateSpeed(): number {
    return Config_Gaming_Kelm.RotatingKnife_Super_RotateSpeed;
  }

  protected override get pools(): readonly PoolSpec[] {
    return [this.knifePool, { key: Asset.APK_Obj_Super_KnifeFlying, count: 5 }];
  }

  override onInitKnife(): void {
    super.onInitKnife();
    this.throwFlyingKnifeTimer = 0;
    this.flyingKnifeRadians = 0;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!GamingData_Kelm.isGamePause) this.updateFlyingKnife(dt);
  }

  updateFlyingKnife(dt: number): void {
    this.throwFlyingKnifeTimer += dt;
    if (this.throwFlyingKnifeTimer < Config_Gaming_Kelm.RotatingKnife_Super_ThrowFlyingIntarval) return;
    this.throwFlyingKnifeTimer = 0;
    this.onThrowFlyingKnife();
  }

  onThrowFlyingKnife(): void {
    const { player, knifeCenterNode, flyingKnifeRadians } = this;
    for (const side of [0, Math.PI]) {
      const blade = this.takeBullet(Asset.APK_Obj_Super_KnifeFlying, PlayerBullet_Super_RotatingKnife_Flying_Kelm);
      if (!blade) continue;
      blade.node.angle = 0;
      blade.node.setPosition(player.x + (knifeCenterNode?.x ?? 0), player.y + (knifeCenterNode?.y ?? 0));
      blade.onInit(this, this.getFlyingKnifeMoveDir(flyingKnifeRadians + side));
    }
    this.flyingKnifeRadians += TURN;
  }

  getFlyingKnifeMoveDir(radians: number): Vec2 {
    return directionAt(radians);
  }
}

registerWeapon(WeaponType_Kelm.Super_RotatingKnife, PlayerWeapon_Super_RotatingKnife_Kelm);
