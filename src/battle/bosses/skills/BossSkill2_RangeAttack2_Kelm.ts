import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RangeAttack2_Circle_Kelm } from "../../enemies/bullets/EnemyBullet_RangeAttack2_Circle_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill2_Kelm, longSteps } from "../BaseBossSkill2_Kelm";

const HEIGHT = 50;
/** Now he lowers his sword. */
const LAST = 3;

/** Cuts everything around him to pieces, for as long as he stands there. */
export class BossSkill2_RangeAttack2_Kelm extends BaseBossSkill2_Kelm {
  protected override readonly defaultAniData = longSteps;
  private circle: EnemyBullet_RangeAttack2_Circle_Kelm | null = null;

  override onRecovery(): void {
    this.circle?.onRecovery();
    this.circle = null;
  }

  protected onFire(seconds: number): void {
    const { bulletPrefabPath: key, node } = this;
    const circle = layBullet(key, { x: node.x, y: node.y + HEIGHT });
    this.circle = circle?.getComponent(EnemyBullet_RangeAttack2_Circle_Kelm) ?? null;
    this.circle?.onInit(this.blow, seconds, key);
  }

  protected override onStep(index: number): void {
    if (index >= LAST) this.onRecovery();
  }
}

registerEnemySkill(105, BossSkill2_RangeAttack2_Kelm);
