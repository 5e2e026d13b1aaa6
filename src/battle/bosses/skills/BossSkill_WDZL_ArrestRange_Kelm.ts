import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { EnemyBullet_RadianTips_Kelm } from "../../enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { type Blow, layTelegraph, type Telegraph } from "../../enemies/bullets/Telegraph";
import { ArrestSkill } from "./ArrestSkill";

const RADIUS = 800;

/** Sweeps everything before him. Behind his back it is quiet. */
export class BossSkill_WDZL_ArrestRange_Kelm extends ArrestSkill {
  protected override readonly triggerDistance = 500;

  protected lay(arrest: Blow): Telegraph | null {
    const { bulletPrefabPath: key } = this;
    const tips = layTelegraph(key, EnemyBullet_RadianTips_Kelm, this.node);
    tips?.onInit(key, RADIUS, arrest);
    return tips;
  }

  protected override onEnd(index: number): void {
    if (index === 0) AudioMag.getInstance().playSound(Config.SEF_217_Move);
  }
}

registerEnemySkill(108, BossSkill_WDZL_ArrestRange_Kelm);
