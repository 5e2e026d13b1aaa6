import type { Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RoundTips_Kelm } from "../../enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { TelegraphSkill } from "./TelegraphSkill";

/** Strikes all around the point that his weapon reaches. */
export class BossSkill4_RangeAttack1_Kelm extends TelegraphSkill<EnemyBullet_RoundTips_Kelm> {
  protected readonly tipsClass = EnemyBullet_RoundTips_Kelm;

  protected onAim(): boolean {
    const { x, y } = this.reach;
    const { PlayerNode: hero } = Data;
    return Math.hypot(hero.x - this.node.x - x, hero.y - this.node.y - y) <= this.weaponData.arg_1;
  }

  protected initTips(tips: EnemyBullet_RoundTips_Kelm, strike: (isHit: boolean) => void): void {
    tips.onInit(this.bulletKeyPath, this.weaponData.arg_1, strike);
  }

  /** On the side to which he looks. */
  protected override placeOfTips(): Readonly<Vec2> {
    const { x, y } = this.reach;
    const point = this.enemyTs.actNode.toWorld(x, y);
    return Data.GameObjNode.toLocal(point.x, point.y, point);
  }

  private get reach(): Readonly<Vec2> {
    return this.enemyTs.actNode.find("atk_range") ?? { x: 0, y: 0 };
  }
}

registerEnemySkill(124, BossSkill4_RangeAttack1_Kelm);
