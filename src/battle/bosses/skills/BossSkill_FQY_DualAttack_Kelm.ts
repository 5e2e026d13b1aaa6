import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_DualAttackSpine_Kelm } from "../../enemies/bullets/EnemyBullet_DualAttackSpine_Kelm";
import { Volley } from "../../enemies/bullets/Volley";
import { BaseBossSkill_FQY_Kelm } from "../BaseBossSkill_FQY_Kelm";

/** Share of the way to the fence at which they step out. */
const APART = 0.75;

/** Likenesses of his step out at both sides of the ring, and fight beside him for a while. */
export class BossSkill_FQY_DualAttack_Kelm extends BaseBossSkill_FQY_Kelm {
  private readonly clones = new Volley();
  private dualLifeTimer = 0;

  override get weight(): number {
    return this.dualLifeTimer > 0 || !this.body?.hasTurned ? 0 : super.weight;
  }

  override onRecovery(): void {
    super.onRecovery();
    this.dismiss();
  }

  override onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    if (this.dualLifeTimer > 0) {
      this.dualLifeTimer -= dt;
      if (this.dualLifeTimer <= 0) this.dismiss();
    }
    super.onUpdate(dt, isCurrent, distSqr);
  }

  protected onTrigger(): void {
    const { bulletCount, bulletPrefabPath: key, weaponData, enemyTs, force } = this;
    const { PlayerNode: hero, isLimitMoveRect, limitRectCenterPoint, limitRectRadius } = Data;
    const center = (isLimitMoveRect && limitRectCenterPoint) || this.node;
    const line = Math.atan2(center.y - hero.y, center.x - hero.x);
    for (let k = 0; k < bulletCount; k++) {
      const angle = line + ((k + 0.5) * 2 * Math.PI) / bulletCount;
      const far = APART * limitRectRadius;
      const at = { x: center.x + Math.cos(angle) * far, y: center.y + Math.sin(angle) * far };
      const clone = this.launch(EnemyBullet_DualAttackSpine_Kelm, Data.GameObjNode, at);
      if (!clone) continue;
      clone.onInit(key, weaponData, enemyTs, force);
      this.clones.add(clone.node);
    }
    this.dualLifeTimer = weaponData.arg_1;
  }

  private dismiss(): void {
    this.dualLifeTimer = 0;
    this.clones.emit(Config.e_OnExitBattleRoundRecoveryGameObjNode);
    this.clones.clear();
  }
}

registerEnemySkill(115, BossSkill_FQY_DualAttack_Kelm);
