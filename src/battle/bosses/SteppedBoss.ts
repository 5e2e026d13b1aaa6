import type { EnemySkill } from "../../data/enemies/enemySkillClasses";
import { SkilledBoss } from "./SkilledBoss";
import { type SteppedAttack, SteppedSkill } from "./SteppedSkill";

/** A boss who does one thing after the other, and knows each of them by heart. */
export abstract class SteppedBoss extends SkilledBoss<SteppedAttack> {
  protected teach(skill: EnemySkill, attack: SteppedAttack): void {
    if (skill instanceof SteppedSkill) skill.onInitAniData(attack);
  }
}
