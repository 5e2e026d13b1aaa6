import { WalkingSkill } from "./WalkingSkill";

/** An attack whose steps are one movement: he winds up slowly, and strikes fast. Meanwhile one may run past him. */
export abstract class BaseBossSkill3_Kelm extends WalkingSkill {
  protected override enterStep(index: number): void {
    super.enterStep(index);
    if (this.step) this.enemyTs.attackTimer = this.step.duration;
  }
}
