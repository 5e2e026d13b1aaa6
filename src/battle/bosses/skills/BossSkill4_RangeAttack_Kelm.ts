import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RadianTips_Kelm } from "../../enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { lookAtHero } from "../../enemies/skills/aim";
import { TelegraphSkill } from "./TelegraphSkill";

/** Strikes everything before him. */
export class BossSkill4_RangeAttack_Kelm extends TelegraphSkill<EnemyBullet_RadianTips_Kelm> {
  protected readonly tipsClass = EnemyBullet_RadianTips_Kelm;

  protected onAim(_dt: number, distSqr: number): boolean {
    return distSqr <= this.weaponData.arg_1 ** 2;
  }

  /** The mark lies towards the hero, who may have run round him since the last blow. */
  protected initTips(tips: EnemyBullet_RadianTips_Kelm, strike: (isHit: boolean) => void): void {
    lookAtHero(this.enemyTs);
    tips.onInit(this.bulletKeyPath, this.weaponData.arg_1, strike);
  }
}

registerEnemySkill(121, BossSkill4_RangeAttack_Kelm);
