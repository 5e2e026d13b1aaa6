import type { Collider } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerShot } from "../PlayerShot";
import type { Gazer } from "./gaze";

/** A beam of light from somebody's eyes. It hurts whoever it lies on again and again, until its time is over. */
export abstract class HeroBeam extends PlayerShot {
  /** From whose eyes it comes. */
  declare gazer: Gazer;
  /** Seconds left. */
  life = 0;
  /** Seconds since the last tick. */
  attackTimer = 0;
  /** In this frame everybody on the beam is hurt. */
  isAttacking = false;
  /** Told once when the beam ends. */
  onEnd: (() => void) | null = null;

  protected abstract attackInterval: number;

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

  protected begin(weapon: BasePlayerWeapon_Kelm, gazer: Gazer, life: number, onEnd: () => void): void {
    this.weapon = weapon;
    this.gazer = gazer;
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
