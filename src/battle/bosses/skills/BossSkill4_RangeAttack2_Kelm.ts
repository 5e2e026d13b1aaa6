import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RoundTips_Kelm } from "../../enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { SpineEnemy_Kelm } from "../../enemies/kinds/SpineEnemy_Kelm";
import { TelegraphSkill } from "./TelegraphSkill";

/** Shakes the ground around him, each time farther. */
export class BossSkill4_RangeAttack2_Kelm extends TelegraphSkill<EnemyBullet_RoundTips_Kelm> {
  protected readonly tipsClass = EnemyBullet_RoundTips_Kelm;
  private turn = 0;

  override onResetData(): void {
    super.onResetData();
    this.turn = 0;
  }

  protected onAim(_dt: number, distSqr: number): boolean {
    return distSqr <= this.weaponData.arg_1 ** 2;
  }

  /** The ground trembles each time. */
  protected override resolve(): void {
    if (this.tips && this.enemyTs instanceof SpineEnemy_Kelm) this.enemyTs.thud?.play("thud");
    super.resolve();
  }

  protected initTips(tips: EnemyBullet_RoundTips_Kelm, strike: (isHit: boolean) => void): void {
    const { arg_1, arg_2, arg_3 } = this.weaponData;
    tips.onInit(this.bulletKeyPath, [arg_1, arg_2, arg_3][this.turn % 3] as number, strike);
    this.turn++;
  }
}

registerEnemySkill(125, BossSkill4_RangeAttack2_Kelm);
