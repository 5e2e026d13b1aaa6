import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_TrackRange_Kelm } from "../../enemies/bullets/EnemyBullet_TrackRange_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** Calls up a wind that follows the hero, while he himself goes on fighting. */
export class BlackWind extends BaseBossSkill4_Kelm {
  protected onAim(): boolean {
    return true;
  }

  protected onStateLogic(state: State): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state !== State.Start || this.announced > 0) return;
    layBullet(this.bulletKeyPath, Data.PlayerNode)
      ?.getComponent(EnemyBullet_TrackRange_Kelm)
      ?.onInit(this.shot, this.secondsToBlow, this.weaponData.arg_1, this.bulletKeyPath);
  }
}

registerEnemySkill(137, BlackWind);
