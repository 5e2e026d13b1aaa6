import { EnemyAniState } from "../../../data/Enums_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RangeAttack_Kelm } from "../../enemies/bullets/EnemyBullet_RangeAttack_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill2_Kelm } from "../BaseBossSkill2_Kelm";

/** Lets loose what is all around him. */
export class BossSkill2_RangeAttack_Kelm extends BaseBossSkill2_Kelm {
  protected override readonly defaultAniData = [
    { index: 0, duration: 1, isLoop: true },
    { index: 1, duration: 1 },
    { index: 2, ani: EnemyAniState.Skill_SF, duration: 1, isLoop: true },
    { index: 5, duration: 1, isLoop: true },
  ];

  protected onFire(seconds: number): void {
    const { bulletPrefabPath: key, node } = this;
    const storm = layBullet(key, node)?.getComponent(EnemyBullet_RangeAttack_Kelm);
    storm?.onInit(this.blow, seconds, this.getNextAniDuration(1), key);
  }
}

registerEnemySkill(103, BossSkill2_RangeAttack_Kelm);
