import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { EnemyConfigMap } from "../../../data/enemies/EnemyConfigMap";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { BaseEnemySkill_Kelm } from "../BaseEnemySkill_Kelm";
import { EnemyManager_Kelm } from "../EnemyManager_Kelm";

/** Falls, and rises again as somebody else, who is as strong as he was. */
export class EnemySkill_TwoStage_Kelm extends BaseEnemySkill_Kelm {
  protected onInitWeapon(): void {
    this.node.on(Config.e_OnEnemyNextStage, this.onEnemyNextStage, this);
  }

  onResetData(): void {}

  onUpdate(): void {}

  override onRecovery(): void {
    this.node.off(Config.e_OnEnemyNextStage, this.onEnemyNextStage, this);
  }

  onEnemyNextStage(seconds: number): void {
    const next = EnemyConfigMap.get(this.weaponData.arg_1);
    if (!next) return;
    const { maxHp: hp, damagePoint, damagePoint_range: damagePointRange, armor } = this.enemyTs;
    const row = { ...next, hp, damagePoint, damagePointRange, armor };
    EnemyManager_Kelm.ins.onGenerateEnemyLater(seconds, row, { enemyLv: 1, isGroup: false }, this.node);
  }
}

registerEnemySkill(12, EnemySkill_TwoStage_Kelm);
