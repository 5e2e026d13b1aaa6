import { type SkillStep, SteppedSkill } from "./SteppedSkill";

/** An attack whose steps are one movement: he winds up slowly, and strikes fast. Meanwhile one may run past him. */
export abstract class BaseBossSkill3_Kelm extends SteppedSkill {
  protected override onEnter({ index, duration, speed = 1 }: SkillStep): void {
    this.enemyTs.setAnimationSpeed(speed);
    if (index >= 0) this.enemyTs.attackTimer = duration;
  }
}
