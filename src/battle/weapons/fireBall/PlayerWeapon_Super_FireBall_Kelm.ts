import { view } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { AudioMag } from "../../../framework/audio/AudioMag";
import type { PoolSpec } from "../../../framework/pools/NodepoolUtils_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { directionAt } from "../directions";
import { PlayerWeapon_FireBall_Kelm } from "./PlayerWeapon_FireBall_Kelm";

/** A rain of stars without end, which comes in from the upper right and burns the ground around the hero. */
export class PlayerWeapon_Super_FireBall_Kelm extends PlayerWeapon_FireBall_Kelm {
  protected override readonly preBulletKey_1 = Asset.APK_Obj_Super_FireBall_Ball;
  protected override readonly preBulletKey_2 = Asset.APK_Obj_Super_FireBall_Ground;

  protected override get pools(): readonly PoolSpec[] {
    return [this.preBulletKey_1, this.preBulletKey_2].map((key) => ({ key, count: 10 }));
  }

  protected override get interval(): number {
    return Tuning.FireBall_Super_FireInterval;
  }

  override onFire(): void {
    const { x, y } = directionAt(RandomUtils.getRandomRadians());
    const far = Math.random() * Tuning.FireBall_Range;
    const to = { x: this.player.x + x * far, y: this.player.y + y * far };
    const high = view.height / 2;
    const shadowFrom = { x: to.x + view.width, y: to.y };
    const from = { x: shadowFrom.x, y: to.y + high };
    this.launch(from, shadowFrom, to, high / Tuning.FireBall_MoveSpeed, this.bulletScale);
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_217_Move, 50);
  }
}

registerWeapon(WeaponType_Kelm.Super_FireBall, PlayerWeapon_Super_FireBall_Kelm);
