import type { Node } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { ObjectPoolManager } from "../../../framework/pools/ObjectPoolManager";
import { EnemyBullet_Explosion2_Kelm } from "../bullets/EnemyBullet_Explosion2_Kelm";
import { EnemyMovement_Normal_Kelm } from "../movement/EnemyMovement_Normal_Kelm";
import { BulletSkill } from "./BulletSkill";
import { hearClip } from "./hearClip";

/** Squared distance at which he lights his fuse. */
const FUSE = 600 ** 2;

/** Runs straight at the hero with a burning fuse, and bursts with it. */
export class EnemySkill_Explosion2_Kelm extends BulletSkill {
  private rangeSqr = 100 ** 2;
  private fuse: Node | null = null;

  onResetData(): void {}

  onUpdate(_dt: number, _isActive: boolean, distSqr: number): void {
    if (this.fuse && distSqr < FUSE) this.fuse.opacity = 255;
    if (distSqr < this.rangeSqr) this.onFire();
  }

  onFire(): void {
    const { enemyTs: enemy, node, bulletPrefabPath } = this;
    const burst = this.launch(EnemyBullet_Explosion2_Kelm, Data.enemyBulletNode_middle, node);
    if (!burst) return;
    burst.onInit(enemy.damagePoint_range, bulletPrefabPath);
    enemy.onAutoRecovery();
  }

  override onRecovery(): void {
    hearClip(this.enemyTs, null);
  }

  protected override onInitWeapon(): void {
    const { enemyTs: enemy, node } = this;
    this.fuse = enemy.actNode.find("fireStar");
    if (this.fuse) this.fuse.opacity = 0;
    enemy.movementTs?.onRemove();
    enemy.movementTs = ObjectPoolManager.getInstance().get(EnemyMovement_Normal_Kelm);
    enemy.movementTs.onInit(node, enemy);
    this.bulletScale = Math.max(0.1, this.weaponData.arg_1) * node.scale;
    hearClip(enemy, () => this.onFire());
    super.onInitWeapon();
  }

  protected override onMeasured(width: number): void {
    this.rangeSqr = (width / 2) ** 2;
  }
}

registerEnemySkill(9, EnemySkill_Explosion2_Kelm);
