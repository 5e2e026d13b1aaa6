import { Config_Gaming_Kelm as Tuning } from "../../../../data/Config_Gaming_Kelm";
import { EnemyManager_Kelm } from "../../../enemies/EnemyManager_Kelm";
import { CloneArt } from "./CloneArt";

/** Runs after his enemies with a whirling staff, which hurts whoever it touches again and again. */
export class PlayerBullet_Special_Dual_Bullet_SubSkill_2_Kelm extends CloneArt {
  readonly aimOffset = 800;
  /** Seconds that it whirls, and how often it has hurt by then. */
  private timer = 0;
  private pulses = 0;

  override reset(): void {
    this.timer = 0;
    this.pulses = 0;
    this.steps = [
      { type: "charge", seconds: 0, clip: "fenshen-huagun", isLooping: true },
      { type: "fire", seconds: this.clone.attr.skill2Duration },
      { type: "after", seconds: 0 },
    ];
  }

  override onFire(dt: number): void {
    const { clone } = this;
    if (this.timer === 0) this.begin();
    this.timer += dt;
    clone.isPulsing = !clone.isPulsing && this.timer >= Tuning.SPW_Dual_Skill2_AttackInterval * this.pulses;
    if (clone.isPulsing) this.pulses++;
    const victim = EnemyManager_Kelm.ins.getNearestEnemyPos();
    if (victim) clone.go(victim, dt);
  }

  override onEnd(): void {
    this.clone.sharpen(2, false);
    this.clone.isPulsing = false;
    this.clone.blows.play("still");
  }

  private begin(): void {
    this.clone.sharpen(2, true);
    this.clone.blows.play("whirl");
  }
}
