import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RoundTips_Kelm } from "../../enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { layTelegraph } from "../../enemies/bullets/Telegraph";
import { SpineEnemy_Kelm } from "../../enemies/kinds/SpineEnemy_Kelm";
import { TelegraphSkill } from "./TelegraphSkill";

/** How much is seen of a mark whose blow is not the next one. */
const FAINT = 110;

/** Shakes the ground around him, each time farther. From the beginning he shows how far it will go. */
export class BossSkill4_RangeAttack2_Kelm extends TelegraphSkill<EnemyBullet_RoundTips_Kelm> {
  protected readonly tipsClass = EnemyBullet_RoundTips_Kelm;
  private turn = 0;
  /** Marks of the blows after the next one. */
  private readonly later: EnemyBullet_RoundTips_Kelm[] = [];

  override onResetData(): void {
    super.onResetData();
    this.turn = 0;
  }

  override onRecovery(): void {
    super.onRecovery();
    for (const mark of this.later.splice(0)) mark.onRecovery();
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
    const radii = [arg_1, arg_2, arg_3] as const;
    const turn = this.turn++ % radii.length;
    if (turn === 0) for (const radius of radii.slice(1)) this.foretell(radius);
    else this.later.shift()?.onRecovery();
    tips.onInit(this.bulletKeyPath, radii[turn] as number, strike);
  }

  private foretell(radius: number): void {
    const tips = layTelegraph(this.bulletKeyPath, this.tipsClass, this.placeOfTips());
    if (!tips) return;
    tips.onInit(this.bulletKeyPath, radius, () => {});
    tips.mark.node.opacity = FAINT;
    this.later.push(tips);
  }
}

registerEnemySkill(125, BossSkill4_RangeAttack2_Kelm);
