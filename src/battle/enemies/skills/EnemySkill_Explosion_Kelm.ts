import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_Explosion_Kelm } from "../bullets/EnemyBullet_Explosion_Kelm";
import { BulletSkill } from "./BulletSkill";

/** Squared distance at which he gives himself up. */
const NEAR = 100 ** 2;

/** Leaves a burst where the enemy was, beside the hero. */
export class EnemySkill_Explosion_Kelm extends BulletSkill {
  onResetData(): void {}

  onUpdate(_dt: number, _isActive: boolean, distSqr: number): void {
    if (distSqr < NEAR) this.onFire();
  }

  onFire(): void {
    const { enemyTs: enemy, node, bulletPrefabPath } = this;
    const burst = this.launch(EnemyBullet_Explosion_Kelm, Data.enemyBulletNode_middle, node);
    if (!burst) return;
    burst.onInit(enemy.damagePoint_range, bulletPrefabPath);
    enemy.onAutoRecovery();
  }
}

registerEnemySkill(4, EnemySkill_Explosion_Kelm);
