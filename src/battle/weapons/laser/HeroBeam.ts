import type { Collider } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { PlayerShot } from "../PlayerShot";
import type { PlayerWeapon_Laser_Kelm } from "./PlayerWeapon_Laser_Kelm";

/** A beam of light from the hero's eyes. It hurts whoever it lies on again and again, until its time is over. */
export abstract class HeroBeam extends PlayerShot {
  declare weapon: PlayerWeapon_Laser_Kelm;
  /** Seconds left. */
  life = 0;
  /** Seconds since the last tick. */
  attackTimer = 0;
  /** In this frame everybody on the beam is hurt. */
  isAttacking = false;
  /** Told once when the beam ends. */
  onEnd: (() => void) | null = null;

  protected abstract readonly attackInterval: number;

  override update(dt: number): void {
    this.isAttacking = false;
    super.update(dt);
  }

  override onCollisionStay({ node }: Collider): void {
    if (this.isAttacking && node.group === Config.STR_NodeGroup_Enemy) this.weapon.onAttackEnemy(node);
  }

  override onRecovery(): void {
    const { onEnd } = this;
    this.onEnd = null;
    super.onRecovery();
    onEnd?.();
  }

  protected begin(weapon: PlayerWeapon_Laser_Kelm, life: number, onEnd: () => void): void {
    this.weapon = weapon;
    this.life = life;
    this.onEnd = onEnd;
    this.isAttacking = false;
    this.attackTimer = 0;
  }

  protected override fly(dt: number): void {
    this.life -= dt;
    if (this.life <= 0) {
      this.onRecovery();
      return;
    }
    this.attackTimer += dt;
    if (this.attackTimer < this.attackInterval) return;
    this.attackTimer -= this.attackInterval;
    this.isAttacking = true;
  }
}
