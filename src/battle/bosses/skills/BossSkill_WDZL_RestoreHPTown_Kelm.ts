import type { Vec2 } from "#engine";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyBuff_Stun_Kelm } from "../../enemies/buffs/EnemyBuff_Stun_Kelm";
import { EnemyBullet_RestoreTown_Kelm } from "../../enemies/bullets/EnemyBullet_RestoreTown_Kelm";
import { BaseBossSkill_WDZL_Kelm } from "../BaseBossSkill_WDZL_Kelm";

/** Seconds for which he sees stars when his tower has fallen. */
const STUN = 5;
/** The table is made for somebody with so much health; his towers grow with him. */
const MEASURE = 100_000;

/** Raises a tower somewhere in the ring, which heals him and wards off every hit, until the hero has torn it down. */
export class BossSkill_WDZL_RestoreHPTown_Kelm extends BaseBossSkill_WDZL_Kelm {
  protected override readonly triggerDistance = 500;
  private tower: EnemyBullet_RestoreTown_Kelm | null = null;

  override onRecovery(): void {
    super.onRecovery();
    this.tower?.onRecovery();
    this.tower = null;
  }

  override onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    super.onUpdate(dt, isCurrent, distSqr);
    const { tower, body } = this;
    if (!tower || !body) return;
    body.guard = tower.share;
    tower.reachOut(body.circleColliderPos);
  }

  protected override onStart(index: number): boolean {
    if (index > 0) return true;
    const { enemyTs: enemy, bulletPrefabPath: key, weaponData } = this;
    if (enemy.isInvulnerable()) return false;
    this.tower = this.launch(EnemyBullet_RestoreTown_Kelm, Data.GameObjNode, somewhereInTheRing(this.node));
    if (!this.tower) return false;
    const strength = enemy.maxHp / MEASURE;
    this.tower.onInit(key, weaponData.arg_1 * strength, weaponData.arg_2 * strength, this.onFall);
    enemy.invulnerableState++;
    return true;
  }

  private readonly onFall = (): void => {
    const { enemyTs: enemy, body } = this;
    this.tower = null;
    if (body) body.guard = 0;
    enemy.invulnerableState--;
    enemy.node.emit(Config.e_OnTryAddBuffToEnemy, EnemyBuff_Stun_Kelm, [STUN, Tuning.EnemyBuff_CooldownTime_Stun]);
  };
}

function somewhereInTheRing(otherwise: Vec2): Vec2 {
  const center = Data.limitRectCenterPoint ?? otherwise;
  const angle = RandomUtils.getRandomRadians();
  const far = Math.random() * Data.limitRectRadius;
  return { x: center.x + Math.cos(angle) * far, y: center.y + Math.sin(angle) * far };
}

registerEnemySkill(109, BossSkill_WDZL_RestoreHPTown_Kelm);
