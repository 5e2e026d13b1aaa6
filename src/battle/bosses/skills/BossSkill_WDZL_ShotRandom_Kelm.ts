import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyBullet_RangeFall2_Kelm } from "../../enemies/bullets/EnemyBullet_RangeFall2_Kelm";
import { BaseBossSkill_WDZL_Kelm } from "../BaseBossSkill_WDZL_Kelm";

const INTERVAL = 0.1;
const FAR = 500;

/** Bells fall around the hero, whatever the elder himself does meanwhile. */
export class BossSkill_WDZL_ShotRandom_Kelm extends BaseBossSkill_WDZL_Kelm {
  /** Of the rain that is on; all of them when there is none. */
  private fallen = Number.POSITIVE_INFINITY;
  private seconds = 0;

  override onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    super.onUpdate(dt, isCurrent, distSqr);
    if (!this.isRaining) return;
    this.seconds += dt;
    if (this.seconds >= INTERVAL * this.fallen && this.drop()) this.fallen++;
  }

  protected override onStart(index: number): boolean {
    return index > 0 || !this.isRaining;
  }

  protected override onEnd(index: number): void {
    if (index === 1) this.fallen = this.seconds = 0;
  }

  private get isRaining(): boolean {
    return this.fallen < this.bulletCount;
  }

  /** False while there is no bell to be had. */
  private drop(): boolean {
    const { x, y } = Data.PlayerNode;
    const angle = RandomUtils.getRandomRadians();
    const far = Math.random() * FAR;
    const at = { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far };
    const bell = this.launch(EnemyBullet_RangeFall2_Kelm, Data.enemyBulletNode_middle, at);
    bell?.onInit(this.shot, this.bulletPrefabPath);
    return bell !== null;
  }
}

registerEnemySkill(111, BossSkill_WDZL_ShotRandom_Kelm);
