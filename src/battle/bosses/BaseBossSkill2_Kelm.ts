import { EnemyAniState } from "../../data/Enums_Kelm";
import { lookAtHero } from "../enemies/skills/aim";
import { BulletSkill } from "../enemies/skills/BulletSkill";

/** A part of an attack: what he plays, by its name or by what he does, and for how many seconds. */
export interface SkillStep {
  /** From 0, when he stops and the attack begins, to 5, when he walks on. Some may be missing. */
  index: number;
  name?: string;
  ani?: EnemyAniState;
  duration: number;
  isLoop?: boolean;
}

/** Seconds that he walks before. */
const PAUSE = 1;
const WALKING = -1;
const COOLDOWN = 5;
/** Seconds, when no step is left. */
const NO_STEP = 1.5;

const stroll: SkillStep = { index: WALKING, duration: PAUSE, isLoop: true };

/** For a blow that goes on and on. */
export const longSteps: readonly SkillStep[] = [
  { index: 0, duration: 1, isLoop: true },
  { index: 1, ani: EnemyAniState.Skill_SF, duration: 1 },
  { index: 2, ani: EnemyAniState.Skill_SF, duration: 4.5, isLoop: true },
  { index: COOLDOWN, duration: 1, isLoop: true },
];

/** An attack in several steps. He stands still from the first of them, with which it begins, until he walks on. */
export abstract class BaseBossSkill2_Kelm extends BulletSkill {
  /** For whoever brings no steps of his own. */
  protected readonly defaultAniData: readonly SkillStep[] = [
    { index: 0, duration: 0.5, isLoop: true },
    { index: 1, ani: EnemyAniState.Skill_SF, duration: 1 },
    { index: COOLDOWN, duration: 1, isLoop: true },
  ];
  private aniData: readonly SkillStep[] | null = null;
  private step = stroll;
  /** Seconds left of the step, and of its clip. */
  private timer = PAUSE;
  private clipTime = 0;

  onInitAniData(steps: readonly SkillStep[]): void {
    this.aniData = steps;
  }

  onResetData(): void {
    this.enemyTs.onSetMovementState(true);
    this.enter(stroll);
  }

  onUpdate(dt: number, isCurrent: boolean): void {
    if (!isCurrent) return;
    this.timer -= dt;
    this.clipTime -= dt;
    if (this.timer <= 0) this.onTryChangeState(this.step.index + 1);
    else if (this.clipTime <= 0 && this.step.isLoop) this.play();
  }

  /** He has stopped, and the first step will take so many seconds. */
  protected abstract onFire(seconds: number): void;
  protected onStep?(index: number): void;

  /** Length of this step, or of the next one that he has. */
  protected getNextAniDuration(index: number): number {
    return this.steps.find((step) => step.index >= index)?.duration ?? NO_STEP;
  }

  protected getAniDurationByAniIndexs(indices: readonly number[]): number {
    return this.steps.reduce((sum, { index, duration }) => sum + (indices.includes(index) ? duration : 0), 0);
  }

  private get steps(): readonly SkillStep[] {
    return this.aniData ?? this.defaultAniData;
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
      this.enemyTs.onSetMovementState(false);
      lookAtHero(this.enemyTs);
      this.onFire(next.duration);
    }
    this.onStep?.(next.index);
  }

  private enter(step: SkillStep): void {
    this.step = step;
    this.timer = step.duration;
    this.play();
  }

  /** Clips of the horde do not repeat by themselves. */
  private play(): void {
    const { name, ani = EnemyAniState.Walk, isLoop = false } = this.step;
    this.clipTime = Number.POSITIVE_INFINITY;
    if (name) this.enemyTs.onChangeAniByAniName(name, isLoop);
    else this.clipTime = this.enemyTs.onChangeAni(ani, isLoop);
  }
}
