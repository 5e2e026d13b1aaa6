import { EnemyAniState as Ani } from "../../../data/Enums_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_TrackRange_Kelm } from "../../enemies/bullets/EnemyBullet_TrackRange_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill2_Kelm } from "../BaseBossSkill2_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";
import { release, start } from "../steps";

/** Stands there and lets a wind follow the hero. */
export class BossSkill2_TrackRange_Kelm extends BaseBossSkill2_Kelm {
  protected override readonly defaultAniData = [
    start(Ani.Walk, 1, { isLoop: true }),
    start(Ani.Skill_SF, 1),
    release(Ani.Skill_SF, 4.5, { isLoop: true }),
  ];

  protected onStateLogic(state: State): void {
    if (state !== State.Start || this.announced > 0) return;
    const { bulletPrefabPath: key } = this;
    const wind = layBullet(key, Data.PlayerNode)?.getComponent(EnemyBullet_TrackRange_Kelm);
    wind?.onInit(this.shot, this.secondsToBlow, this.getAniDurationByState(State.Release), key);
  }
}

registerEnemySkill(106, BossSkill2_TrackRange_Kelm);
