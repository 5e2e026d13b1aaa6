import type { ClassOf } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_Explosion_Kelm } from "../bullets/EnemyBullet_Explosion_Kelm";
import { BulletSkill } from "./BulletSkill";

interface Burst {
  onInit(power: number, key: string): void;
}

/** Leaves a burst beside the hero where the enemy was. */
export class EnemySkill_Explosion_Kelm extends BulletSkill {
  /** Squared distance at which he gives himself up. */
  protected rangeSqr = 100 ** 2;
  protected readonly burst: ClassOf<Burst> = EnemyBullet_Explosion_Kelm;

  onResetData(): void {}

  onUpdate(_dt: number, _isActive: boolean, distSqr: number): void {
    if (distSqr < this.rangeSqr) this.onFire();
  }

  onFire(): void {
    const { enemyTs: enemy, node, bulletPrefabPath } = this;
    const burst = this.launch(this.burst, Data.enemyBulletNode_middle, node);
    if (!burst) return;
    burst.onInit(enemy.damagePoint_range, bulletPrefabPath);
    enemy.onAutoRecovery();
  }
}

registerEnemySkill(4, EnemySkill_Explosion_Kelm);
