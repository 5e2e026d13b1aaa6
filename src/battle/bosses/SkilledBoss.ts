import { SpineEnemy_Kelm } from "../enemies/kinds/SpineEnemy_Kelm";
import type { Attack } from "./Attack";
import { AttackSkill } from "./AttackSkill";

/** Seconds for which he looks for the hero before he thinks of something else. */
const PATIENCE = 1.5;

/** A boss who brings his own attacks, whatever his row says. Nobody can just walk away from him. */
export abstract class SkilledBoss extends SpineEnemy_Kelm {
  protected abstract readonly skillDataArr: readonly Attack[];

  override onEquipSkill(): void {
    this.skillArr.length = 0;
    this.learn(this.repertoire);
    this.onChangeUsingSkill();
  }

  /** What he can do when he comes. */
  protected get repertoire(): readonly Attack[] {
    return this.skillDataArr;
  }

  protected learn(attacks: readonly Attack[]): void {
    for (const attack of attacks) {
      const skill = this.learnSkill(attack);
      // his own way of using it
      if (skill instanceof AttackSkill) skill.onInitAniData(attack);
    }
  }

  override onUpdateSkill(dt: number, distSqr: number): void {
    const { waited = 0 } = this.skillArr[this.currUsingSkillIndex] ?? {};
    if (waited > PATIENCE) this.onChangeUsingSkill();
    super.onUpdateSkill(dt, distSqr);
  }
}
