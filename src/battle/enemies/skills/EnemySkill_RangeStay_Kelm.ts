import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RangeStay_Kelm } from "../bullets/EnemyBullet_RangeStay_Kelm";
import { fanAtHero, firePointOf } from "./aim";
import { hearClip } from "./hearClip";
import { RangedSkill, Step } from "./RangedSkill";

/** Degrees between two zones. */
const SPREAD = 10;

/** Strikes from near: for a moment it hurts to be in front of the enemy. */
export class EnemySkill_RangeStay_Kelm extends RangedSkill {
  protected override rangeSqr = 200;

  /** From the clip or from the timer, whichever comes first. */
  onFire(): void {
    if (this.step !== Step.WindUp) return;
    const { enemyTs: enemy, bulletPrefabPath } = this;
    const life = Math.max(0, this.weaponData.arg_1);
    this.enter(Step.FollowThrough, life);
    const from = firePointOf(enemy);
    fanAtHero(from, this.bulletCount, SPREAD, (direction) => {
      const zone = this.launch(EnemyBullet_RangeStay_Kelm, Data.enemyBulletNode_middle, from);
      zone?.onInit(direction, enemy.damagePoint_range, life, bulletPrefabPath);
    });
  }

  override onRecovery(): void {
    hearClip(this.enemyTs, null);
  }

  protected override onInitWeapon(): void {
    this.bulletScale = Math.max(0.1, this.weaponData.arg_2) * this.node.scale;
    hearClip(this.enemyTs, () => this.onFire());
    super.onInitWeapon();
  }

  protected override onMeasured(width: number): void {
    this.rangeSqr = (width * 0.75) ** 2;
  }
}

registerEnemySkill(8, EnemySkill_RangeStay_Kelm);
