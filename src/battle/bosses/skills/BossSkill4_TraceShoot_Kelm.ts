import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { takeBullet } from "../../enemies/bullets/EnemyBullet";
import { EnemyBullet_Trace_Kelm } from "../../enemies/bullets/EnemyBullet_Trace_Kelm";
import { firePointOf } from "../../enemies/skills/aim";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** Lets loose what follows the hero wherever he goes. */
export class BossSkill4_TraceShoot_Kelm extends BaseBossSkill4_Kelm {
  protected onAim(): boolean {
    return true;
  }

  protected onStateLogic(state: State): void {
    if (state !== State.Release) return;
    const from = firePointOf(this.enemyTs);
    for (let i = 0; i < this.bulletCount; i++) {
      const angle = RandomUtils.getRandomRadians();
      takeBullet(this.bulletKeyPath, Data.GameObjNode, from)
        ?.getComponent(EnemyBullet_Trace_Kelm)
        ?.onInit(
          Data.PlayerNode,
          { x: Math.cos(angle), y: Math.sin(angle) },
          this.shot,
          this.weaponData.arg_1,
          this.bulletKeyPath,
        );
    }
  }
}

registerEnemySkill(122, BossSkill4_TraceShoot_Kelm);
