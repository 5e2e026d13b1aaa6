import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyBullet_RoundTips_Kelm } from "../../enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { EnemyBullet_Trace_Kelm } from "../../enemies/bullets/EnemyBullet_Trace_Kelm";
import { layTelegraph } from "../../enemies/bullets/Telegraph";
import { bringPool } from "../../whenPooled";
import { BaseBossSkill_FQY_Kelm } from "../BaseBossSkill_FQY_Kelm";

/** At his feet, and not above the arena. */
const GROUND = 1;
/** The mark of where that is, so far below him as the hero's body is above the ground. */
const DISC = { id: 130001, radius: 160, below: 90 };

/** Lets things loose to all sides, which then turn after the hero. */
export class BossSkill_FQY_SummonTraceBullet_Kelm extends BaseBossSkill_FQY_Kelm {
  private readonly discKey = Asset.APKMap_Obj_EnemyBullet.get(DISC.id) ?? "";
  private disc: EnemyBullet_RoundTips_Kelm | null = null;

  override onRecovery(): void {
    super.onRecovery();
    this.hideDisc();
  }

  protected override onInitWeapon(): void {
    super.onInitWeapon();
    bringPool(this.discKey);
  }

  /** Whoever stands beside him sees that he should go. */
  protected override onAniStart(): void {
    super.onAniStart();
    this.hideDisc();
    if (this.weaponData.arg_3 !== GROUND) return;
    const { x, y } = this.node;
    this.disc = layTelegraph(this.discKey, EnemyBullet_RoundTips_Kelm, { x, y: y - DISC.below });
    this.disc?.onInit(this.discKey, DISC.radius, () => {});
    if (this.disc) this.disc.mark.isHint = true;
  }

  protected override onAniUpdate(_seconds: number, share: number): void {
    this.disc?.updateFillRange(share);
  }

  private hideDisc(): void {
    this.disc?.onRecovery();
    this.disc = null;
  }

  protected onTrigger(): void {
    this.hideDisc();
    const { arg_1: life, arg_3: place } = this.weaponData;
    const layer = place === GROUND ? Data.GameObjNode : Data.enemyBulletNode_middle;
    for (let i = 0; i < this.bulletCount; i++) {
      const angle = RandomUtils.getRandomRadians();
      const away = { x: Math.cos(angle), y: Math.sin(angle) };
      const bullet = this.launch(EnemyBullet_Trace_Kelm, layer, this.node);
      bullet?.onInit(Data.PlayerNode, away, this.shot, life, this.bulletPrefabPath);
    }
  }
}

registerEnemySkill(112, BossSkill_FQY_SummonTraceBullet_Kelm);
