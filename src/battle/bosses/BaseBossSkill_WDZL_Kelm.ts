import { EnemyBuff_Stun_Kelm } from "../enemies/buffs/EnemyBuff_Stun_Kelm";
import { AttackSkill } from "./AttackSkill";

/**
 * A spell of the elder, step by step. He walks until the hero is near enough for it, waits while he holds the hero, and does
 * nothing at all while he sees stars.
 */
export abstract class BaseBossSkill_WDZL_Kelm extends AttackSkill {
  /** How near the hero must be; below 0 it does not matter. */
  protected readonly triggerDistance: number = -1;
  /** He holds still until what he has sent out lets him go on. */
  protected isStandby = false;
  waited = 0;
  private isPlaying = false;

  onResetData(): void {
    this.aniIndex = 0;
    this.isPlaying = false;
    this.isStandby = false;
    this.waited = 0;
  }

  onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    if (!isCurrent || this.isStandby || this.enemyTs.getIsHasBuff(EnemyBuff_Stun_Kelm)) return;
    if (this.isPlaying) this.goOn(dt);
    else if (this.aniIndex > 0 || this.reaches(distSqr)) this.begin();
    else this.waited += dt;
  }

  /** A step begins; returns false if the spell cannot go on. */
  protected onStart?(index: number): boolean;
  /** Hears in each frame what share of the step is over. */
  protected onStateLogic?(progress: number, index: number): void;
  protected onEnd?(index: number): void;

  private reaches(distSqr: number): boolean {
    return this.triggerDistance < 0 || distSqr <= this.triggerDistance ** 2;
  }

  private begin(): void {
    this.waited = 0;
    const { step, aniIndex: index } = this;
    if (!step || this.onStart?.(index) === false) {
      this.finish();
      return;
    }
    if (index === 0) this.announce();
    this.enterStep(index);
    this.isPlaying = true;
  }

  private goOn(dt: number): void {
    const { step, aniIndex: index } = this;
    if (!step) return;
    this.timer += dt;
    this.onStateLogic?.(Math.min(1, this.timer / step.duration), index);
    if (this.timer < step.duration) return;
    this.onEnd?.(index);
    this.aniIndex++;
    this.isPlaying = false;
    if (!this.step) this.finish();
  }

  private finish(): void {
    this.walkOn();
    this.enemyTs.onChangeUsingSkill();
  }
}
