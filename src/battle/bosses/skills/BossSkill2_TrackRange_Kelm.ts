import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_TrackRange_Kelm } from "../../enemies/bullets/EnemyBullet_TrackRange_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill2_Kelm, longSteps } from "../BaseBossSkill2_Kelm";

/** Stands there and lets a wind follow the hero. */
export class BossSkill2_TrackRange_Kelm extends BaseBossSkill2_Kelm {
  protected override readonly defaultAniData = longSteps;

  protected onFire(): void {
    const { bulletPrefabPath: key } = this;
    const [fill, chase] = [this.getAniDurationByAniIndexs(0, 1), this.getAniDurationByAniIndexs(2)];
    const wind = layBullet(key, Data.PlayerNode)?.getComponent(EnemyBullet_TrackRange_Kelm);
    wind?.onInit(this.shot, fill, chase, key);
  }
}

registerEnemySkill(106, BossSkill2_TrackRange_Kelm);
