import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RadianTips_Kelm } from "../../enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { layTelegraph } from "../../enemies/bullets/Telegraph";
import { BaseBossSkill3_Kelm } from "../BaseBossSkill3_Kelm";

/** The steps in which he draws back, and in which he strikes. */
const [DRAW, STRIKE] = [0, 1];

/** Bites at everything before him. He does not think of it while the hero is far away. */
export class BossSkill3_RangeAttack_Kelm extends BaseBossSkill3_Kelm {
  private tips: EnemyBullet_RadianTips_Kelm | null = null;

  override get weight(): number {
    const { x, y } = Data.PlayerNode;
    const isNear = Math.hypot(x - this.node.x, y - this.node.y) <= this.weaponData.arg_1;
    return isNear ? this._weight : 0;
  }

  override onRecovery(): void {
    super.onRecovery();
    this.tips?.onRecovery();
    this.tips = null;
  }

  protected onFire(): void {
    const { bulletPrefabPath: key, weaponData } = this;
    this.tips = layTelegraph(key, EnemyBullet_RadianTips_Kelm, this.node);
    this.tips?.onInit(key, weaponData.arg_1, (isHit) => {
      if (isHit) Data.onAttackPlayer(true, this.blow, false);
    });
  }

  protected override onStateLogic(index: number, _dt: number, progress: number): void {
    if (index === DRAW) this.tips?.updateFillRange(progress);
  }

  protected override onStep(index: number): void {
    if (index !== STRIKE) return;
    this.tips?.doActionFuncOnce();
    this.tips = null;
  }
}

registerEnemySkill(117, BossSkill3_RangeAttack_Kelm);
