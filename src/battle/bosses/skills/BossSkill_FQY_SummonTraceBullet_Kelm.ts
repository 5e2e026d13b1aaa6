import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyBullet_Trace_Kelm } from "../../enemies/bullets/EnemyBullet_Trace_Kelm";
import { BaseBossSkill_FQY_Kelm } from "../BaseBossSkill_FQY_Kelm";

/** Among those who stand there, and not above them. */
const GROUND = 1;

/** Lets things loose to all sides, which then turn after the hero. */
export class BossSkill_FQY_SummonTraceBullet_Kelm extends BaseBossSkill_FQY_Kelm {
  protected onTrigger(): void {
    const { arg_1: life, arg_3: place } = this.weaponData;
    const layer = place === GROUND ? Data.GameObjNode : Data.enemyBulletNode_middle;
    for (let i = 0; i < this.bulletCount; i++) {
      const angle = RandomUtils.getRandomRadians();
      const away = { x: Math.cos(angle), y: Math.sin(angle) };
      const bullet = this.launch(EnemyBullet_Trace_Kelm, layer, this.node);
      bullet?.onInit(Data.PlayerNode, away, this.shot, life, this.bulletPrefabPath);
    }
  }
}

registerEnemySkill(112, BossSkill_FQY_SummonTraceBullet_Kelm);
