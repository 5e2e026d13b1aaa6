import { type SkillStep, SteppedSkill } from "./SteppedSkill";

/** An attack whose steps are one movement: he winds up slowly, and strikes fast. */
export abstract class BaseBossSkill3_Kelm extends SteppedSkill {
  protected override onEnter({ speed = 1 }: SkillStep): void {
    this.enemyTs.setAnimationSpeed(speed);
  }
}
