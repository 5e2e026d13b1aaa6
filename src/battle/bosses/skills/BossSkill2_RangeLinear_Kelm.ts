import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RangeLinear_Route_Kelm } from "../../enemies/bullets/EnemyBullet_RangeLinear_Route_Kelm";
import { fanAtHero, firePointOf } from "../../enemies/skills/aim";
import { BaseBossSkill2_Kelm } from "../BaseBossSkill2_Kelm";

/** Degrees between two ways, seconds that the bullets fly, and how many follow each. */
const SPREAD = 12;
const LIFE = 5;
const FOLLOWERS = 2;

/** A fan of ways, along each of which three bullets fly. */
export class BossSkill2_RangeLinear_Kelm extends BaseBossSkill2_Kelm {
  protected onFire(seconds: number): void {
    const { bulletPrefabPath: key } = this;
    const wait = seconds + 0.5 * this.getNextAniDuration(1);
    const from = firePointOf(this.enemyTs);
    fanAtHero(from, this.bulletCount, SPREAD, (direction) => {
      const bullet = this.launch(EnemyBullet_RangeLinear_Route_Kelm, Data.enemyBulletNode_middle, from);
      bullet?.onInit(wait, direction, this.shot, LIFE, key, FOLLOWERS);
    });
  }
}

registerEnemySkill(104, BossSkill2_RangeLinear_Kelm);
