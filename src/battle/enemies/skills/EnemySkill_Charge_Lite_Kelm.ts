import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemySkill_Charge_Kelm } from "./EnemySkill_Charge_Kelm";

/** Hardly aims. */
export class EnemySkill_Charge_Lite_Kelm extends EnemySkill_Charge_Kelm {
  protected override readonly aimTime = 0.1;
}

registerEnemySkill(7, EnemySkill_Charge_Lite_Kelm);
