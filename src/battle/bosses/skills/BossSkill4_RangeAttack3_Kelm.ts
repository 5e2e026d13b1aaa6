import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RectTips_Kelm } from "../../enemies/bullets/EnemyBullet_RectTips_Kelm";
import { lookAtHero } from "../../enemies/skills/aim";
import { strikeHero } from "../../hero/strikeHero";
import { BossSkill4State as State } from "../BossSkill4State";
import { WeaponEdge } from "../WeaponEdge";
import { TelegraphSkill } from "./TelegraphSkill";

/** Clears a broad way before him. It only shows where to look out: what hurts are his weapons. */
export class BossSkill4_RangeAttack3_Kelm extends TelegraphSkill<EnemyBullet_RectTips_Kelm> {
  protected readonly tipsClass = EnemyBullet_RectTips_Kelm;

  override onRecovery(): void {
    super.onRecovery();
    this.arm(null);
  }

  protected onAim(): boolean {
    const { arg_1: width, arg_2: height } = this.weaponData;
    const { x, y } = Data.PlayerNode;
    return Math.abs(x - this.node.x) <= width || Math.abs(y - this.node.y) <= height;
  }

  /** To his right or to his left, never aslant. */
  protected initTips(tips: EnemyBullet_RectTips_Kelm): void {
    lookAtHero(this.enemyTs);
    tips.node.angle = this.enemyTs.scaleXNode.scaleX > 0 ? 0 : 180;
    tips.onInit(this.bulletKeyPath, this.weaponData.arg_1, this.weaponData.arg_2, () => {});
  }

  protected override onStateLogic(state: State, dt: number): void {
    super.onStateLogic(state, dt);
    this.arm(state === State.Release ? this.cut : null);
  }

  private arm(cut: (() => void) | null): void {
    for (const edge of this.enemyTs.actNode.getComponentsInChildren(WeaponEdge)) edge.cut = cut;
  }

  private readonly cut = (): void => strikeHero(this.node, false, this.shot);
}

registerEnemySkill(128, BossSkill4_RangeAttack3_Kelm);
