import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { FigureShot } from "../FigureShot";
import type { MotionTrail } from "../MotionTrail";

/** Seconds in which it fades at the end of its life. */
const FADING = 0.2;

/** A dragon out of the hero's palm. It winds once round its place and hits everybody there. */
export class PlayerBullet_EighteenDragonPalms_Kelm extends FigureShot {
  motionTrail!: MotionTrail;
  timer = 0;
  /** Seconds that it lives: as long as its figure moves. */
  duration = 0;

  protected readonly poolKey = Asset.APK_Obj_EighteenDragonPalms;

  onInit(weapon: BasePlayerWeapon_Kelm): void {
    this.weapon = weapon;
    this.timer = 0;
    this.duration = this.spine.clips[0]?.length ?? 0;
    this.spine.restart("animation");
    this.motionTrail.isActive = true;
  }

  protected override fly(dt: number): void {
    this.timer += dt;
    this.node.opacity = 255 * Math.min(1, (this.duration - this.timer) / FADING);
    if (this.timer >= this.duration) this.onRecovery();
  }
}
