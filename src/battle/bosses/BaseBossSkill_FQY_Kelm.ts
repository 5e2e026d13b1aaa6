import { EnemyAniState } from "../../data/Enums_Kelm";
import type { Attack } from "./Attack";
import { AttackSkill } from "./AttackSkill";

/** A gesture of one second, and what comes of it. */
export interface SwordArt extends Attack {
  ani: string;
  /** Second of the gesture at which it comes. */
  triggerTime: number;
  /** Seconds for which he is out of breath afterwards. */
  rest: number;
}

const DURATION = 1;

/** An art of the old sword master: he stands still for it, and then walks for as long as it takes him to think of another. */
export abstract class BaseBossSkill_FQY_Kelm extends AttackSkill<SwordArt> {
  protected readonly triggerDistance: number = 900;
  /** Seconds since the gesture began. */
  private timer = 0;
  private triggerDone = false;
  private coolDownTimer = 0;

  onResetData(): void {
    this.timer = 0;
    this.triggerDone = false;
  }

  /** Whoever runs away before the gesture begins makes him think of something else. */
  onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    if (!isCurrent) return;
    if (this.coolDownTimer > 0) this.coolDown(dt);
    else if (this.timer > 0 || distSqr <= this.triggerDistance ** 2) this.onRun(dt);
    else this.enemyTs.onChangeUsingSkill();
  }

  protected abstract onTrigger(): void;
  protected onAniUpdate?(seconds: number): void;

  protected onAniStart(): void {
    this.announce();
    this.enemyTs.onChangeAniByAniName(this.attack?.ani ?? "", false);
  }

  protected onRun(dt: number): void {
    if (this.timer === 0) this.onAniStart();
    this.timer += dt;
    this.onAniUpdate?.(this.timer);
    if (!this.triggerDone && this.timer >= (this.attack?.triggerTime ?? 0)) {
      this.triggerDone = true;
      this.onTrigger();
    }
    if (this.timer >= DURATION) this.toCoolDown();
  }

  protected toCoolDown(): void {
    this.coolDownTimer = this.fireCoolDownTime;
    this.enemyTs.onChangeAni(EnemyAniState.Skill_DJ, true);
    if (this.body) this.body.isWeary = true;
  }

  protected walkOn(): void {
    if (this.body) this.body.isWeary = false;
    this.enemyTs.onSetMovementState(true);
    this.enemyTs.onChangeAni(EnemyAniState.Walk, true);
  }

  private coolDown(dt: number): void {
    this.coolDownTimer -= dt;
    if (this.body?.isWeary && this.fireCoolDownTime - this.coolDownTimer >= (this.attack?.rest ?? 0)) this.walkOn();
    if (this.coolDownTimer <= 0) this.enemyTs.onChangeUsingSkill();
  }
}
