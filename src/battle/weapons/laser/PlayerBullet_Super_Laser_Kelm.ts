import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { HeroBeam } from "./HeroBeam";
import type { PlayerWeapon_Laser_Kelm } from "./PlayerWeapon_Laser_Kelm";

/** A spoke of a wheel of light that turns round the hero. */
export class PlayerBullet_Super_Laser_Kelm extends HeroBeam {
  rotatingSpeed = Tuning.Laser_Super_RotatingSpeed;

  protected readonly poolKey = Asset.APK_Obj_Super_Laser;
  protected readonly attackInterval = Tuning.Laser_Super_AttackInterval;

  onInit(weapon: PlayerWeapon_Laser_Kelm, angle: number, onEnd: () => void): void {
    this.begin(weapon, weapon, Tuning.Laser_Super_Life, onEnd);
    this.node.angle = angle;
    weapon.placeOnEyes(this.node);
  }

  protected override fly(dt: number): void {
    this.gazer.placeOnEyes(this.node);
    this.node.angle += this.rotatingSpeed * dt;
    super.fly(dt);
  }
}
