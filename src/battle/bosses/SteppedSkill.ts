import { EnemyAniState } from "../../data/Enums_Kelm";
import type { Attack } from "./Attack";
import { AttackSkill } from "./AttackSkill";

/** A part of an attack: what he plays, by its name or by what he does, and for how many seconds. */
export interface SkillStep {
  /** From 0, when he stops and the attack begins, to 5, when he walks on. Some may be missing. */
  index: number;
  name?: string;
  ani?: EnemyAniState;
  duration: number;
  isLoop?: boolean;
  /** Of the clip. */
  speed?: number;
  /** He does nothing, and his touch hurts nobody: the hero's turn. */
  isWeary?: boolean;
}

export interface SteppedAttack extends Attack {
  anims: readonly SkillStep[];
}

/** Seconds that he walks before. */
const PAUSE = 1;
const COOLDOWN = 5;
/** Seconds, when no step is left. */
const NO_STEP = 1.5;

const stroll: SkillStep = { index: -1, duration: PAUSE, isLoop: true };

/** An attack in several steps. He stands still from the first of them, with which it begins, until he walks on. */
export abstract class SteppedSkill extends AttackSkill<SteppedAttack> {
  /** For whoever brings no steps of his own. */
  protected readonly defaultAniData: readonly SkillStep[] = [];
  private step = stroll;
  /** Seconds left of the step, and of its clip. */
  private timer = PAUSE;
  private clipTime = 0;

  onResetData(): void {
    this.enemyTs.onSetMovementState(true);
    this.enter(stroll);
  }

  onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    if (!isCurrent) return;
    const { step } = this;
    this.timer -= dt;
    this.clipTime -= dt;
    if (this.timer <= 0 && (step !== stroll || this.reaches(distSqr))) {
      this.onTryChangeState(step.index + 1);
      return;
    }
    if (this.clipTime <= 0 && step.isLoop) this.play();
    if (step !== stroll) this.onStateLogic?.(step.index, dt, 1 - this.timer / step.duration);
  }

  /** He has stopped, and the first step will take so many seconds. */
  protected abstract onFire(seconds: number): void;
  /** A step begins; later its frames, each with the share of it that is over. */
  protected onStep?(index: number): void;
  protected onStateLogic?(index: number, dt: number, progress: number): void;

  /** Until then he goes on walking. */
  protected reaches(_distSqr: number): boolean {
    return true;
  }

  protected onEnter?(step: SkillStep): void;

  /** Length of this step, or of the next one that he has. */
  protected getNextAniDuration(index: number): number {
    return this.steps.find((step) => step.index >= index)?.duration ?? NO_STEP;
  }

  protected getAniDurationByAniIndexs(...indices: number[]): number {
    return this.steps.reduce((sum, { index, duration }) => sum + (indices.includes(index) ? duration : 0), 0);
  }

  private get steps(): readonly SkillStep[] {
    return this.attack?.anims ?? this.defaultAniData;
  }

  private onTryChangeState(index: number): void {
    const next = this.steps.find((step) => step.index >= index);
    if (!next) {
      this.enemyTs.onChangeUsingSkill();
      return;
    }
    this.enter(next);
    if (next.index === COOLDOWN) {
      this.timer = this.fireCoolDownTime;
      this.enemyTs.onSetMovementState(true);
    }
    if (next.index === 0) {
      this.announce();
      this.onFire(next.duration);
    }
    this.onStep?.(next.index);
  }

  private enter(step: SkillStep): void {
    this.step = step;
    this.timer = step.duration;
    if (this.body) this.body.isWeary = step.isWeary === true;
    this.play();
    this.onEnter?.(step);
  }

  /** Clips of the horde do not repeat by themselves. */
  private play(): void {
    const { name, ani = EnemyAniState.Walk, isLoop = false } = this.step;
    this.clipTime = Number.POSITIVE_INFINITY;
    if (name) this.enemyTs.onChangeAniByAniName(name, isLoop);
    else this.clipTime = this.enemyTs.onChangeAni(ani, isLoop);
  }
}
