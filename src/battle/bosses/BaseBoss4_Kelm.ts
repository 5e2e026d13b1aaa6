import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { EnemySkillConfigMap } from "../../data/enemies/EnemySkillConfigMap";
import { type EnemySkill, EnemySkillId2TSMap } from "../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { SpineEnemy_Kelm } from "../enemies/kinds/SpineEnemy_Kelm";
import { BaseBossSkill4_Kelm } from "./BaseBossSkill4_Kelm";
import type { BossSkillEntry } from "./BossSkill4State";

/** Seconds after which he looks again for a skill that has cooled down. */
const RETRY = 0.5;

/** A boss who brings his own skills: he never uses one while it cools down. */
export abstract class BaseBoss4_Kelm extends SpineEnemy_Kelm {
  protected abstract readonly skillDataArr: readonly BossSkillEntry[];
  private changeSkillTimer = 0;

  override onEquipSkill(): void {
    this.skillArr.length = 0;
    this.changeSkillTimer = 0;
    for (const entry of this.skillDataArr) {
      const row = EnemySkillConfigMap.get(entry.i);
      const skillClass = row && EnemySkillId2TSMap.get(row.weaponClassId);
      if (!skillClass) continue;
      const skill = new skillClass();
      this.skillArr.push(skill);
      skill.onInit(entry.w, this.node, this, row);
      if (skill instanceof BaseBossSkill4_Kelm) skill.onInitAniData(entry);
    }
    this.onChangeUsingSkill();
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

  /** Whatever he has called goes with him; in his ring nobody else shoots. */
  override onDeath(): void {
    const isOver = this.hasPlate;
    super.onDeath();
    if (!isOver) return;
    for (const layer of [Data.GameObjNode, Data.enemyBulletNode_middle]) {
      const sent = layer.children.filter(({ group }) => group === Config.STR_NodeGroup_EnemyBullet);
      for (const node of sent) node.emit(Config.e_OnExitBattleRoundRecoveryGameObjNode);
    }
  }

  /** In the air he touches nobody. */
  override onAttackPlayer(damage: number): void {
    if (!this.isInvulnerable()) super.onAttackPlayer(damage);
  }
}

const isCooling = (skill: EnemySkill): boolean => skill instanceof BaseBossSkill4_Kelm && skill.isCooldown;
