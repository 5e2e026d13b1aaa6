import type { Node } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { ObjectPoolManager } from "../../../framework/pools/ObjectPoolManager";
import { EnemyBullet_Explosion2_Kelm } from "../bullets/EnemyBullet_Explosion2_Kelm";
import { EnemyMovement_Normal_Kelm } from "../movement/EnemyMovement_Normal_Kelm";
import { EnemySkill_Explosion_Kelm } from "./EnemySkill_Explosion_Kelm";
import { hearClip } from "./hearClip";

/** Squared distance at which he lights his fuse. */
const FUSE = 600 ** 2;

/** Runs straight at the hero with a burning fuse, and bursts with it. */
export class EnemySkill_Explosion2_Kelm extends EnemySkill_Explosion_Kelm {
  protected override readonly burst = EnemyBullet_Explosion2_Kelm;
  private fuse: Node | null = null;

  override onUpdate(dt: number, isActive: boolean, distSqr: number): void {
    if (this.fuse && distSqr < FUSE) this.fuse.opacity = 255;
    super.onUpdate(dt, isActive, distSqr);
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
