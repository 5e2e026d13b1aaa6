import type { EnemySkill } from "../../data/enemies/enemySkillClasses";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { BaseBossSkill4_Kelm } from "./BaseBossSkill4_Kelm";
import type { BossSkillEntry } from "./BossSkill4State";
import { SkilledBoss } from "./SkilledBoss";

/** Seconds after which he looks again for a skill that has cooled down. */
const RETRY = 0.5;

/** A boss who never uses a skill while it cools down. */
export abstract class BaseBoss4_Kelm extends SkilledBoss<BossSkillEntry> {
  private changeSkillTimer = 0;

  override onEquipSkill(): void {
    this.changeSkillTimer = 0;
    super.onEquipSkill();
  }

  protected override teach(skill: EnemySkill, attack: BossSkillEntry): void {
    if (skill instanceof BaseBossSkill4_Kelm) skill.onInitAniData(attack);
  }

  override onChangeUsingSkill(): void {
    const ready = this.skillArr.filter((skill) => !isCooling(skill));
    const weights = ready.map(({ weight }) => weight);
    const picked = RandomUtils.getRandomFormArrayByWeight(ready, weights);
    this.currUsingSkillIndex = picked ? this.skillArr.indexOf(picked) : -1;
    picked?.onResetData();
  }

  override onUpdateSkill(dt: number, distSqr: number): void {
    this.changeSkillTimer += dt;
    if (this.currUsingSkillIndex < 0 && this.changeSkillTimer > RETRY) {
      this.changeSkillTimer = 0;
      this.onChangeUsingSkill();
      return;
    }
    super.onUpdateSkill(dt, distSqr);
  }

  /** In the air he touches nobody. */
  override onAttackPlayer(damage: number): void {
    if (!this.isInvulnerable()) super.onAttackPlayer(damage);
  }
}

const isCooling = (skill: EnemySkill): boolean => skill instanceof BaseBossSkill4_Kelm && skill.isCooldown;
