import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import type { MotionTrail } from "../MotionTrail";
import { PlayerShot } from "../PlayerShot";

const GRAVITY = 5400;
const RISE = Tuning.GoldenToadWaterGun_FireHeight;
/** Seconds in which it rises, and in which it falls. */
const HALF = Math.sqrt(RISE / GRAVITY);

/** A drop of water that the hero throws. It hurts nobody. */
export class PlayerBullet_GoldenToadWaterGun_MotionTrail_Kelm extends PlayerShot {
  motionTrail!: MotionTrail;
  timer = 0;
  readonly startPos: Vec2 = { x: 0, y: 0 };
  targetPos: Readonly<Vec2> = { x: 0, y: 0 };

  protected readonly poolKey = Asset.APK_Obj_GoldToadWaterGun_MotionTrail;
  private fallCb: (at: Vec2) => void = () => {};

  /** The arena is seen from above at a slant: up and down it lands half as far away as it was thrown. */
  onInit(weapon: BasePlayerWeapon_Kelm, target: Readonly<Vec2>, fallCb: (at: Vec2) => void): void {
    this.weapon = weapon;
    this.timer = 0;
    this.startPos.x = this.node.x;
    this.startPos.y = this.node.y;
    this.targetPos = target;
    this.fallCb = fallCb;
    this.motionTrail.isActive = true;
  }

  protected override fly(dt: number): void {
    this.timer += dt;
    const { node, startPos: from, targetPos: to } = this;
    /** From −1 to 1, and 0 at the highest point. */
    const course = Math.min(1, this.timer / HALF - 1);
    const drop = course < 0 ? RISE : RISE - (to.y - from.y);
    node.setPosition(from.x + ((to.x - from.x) * (course + 1)) / 2, from.y + (RISE - drop * course ** 2) / 2);
    if (course < 1) return;
    const { x, y } = node;
    this.onRecovery();
    this.fallCb({ x, y });
  }
}
