import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RadianTips_Kelm } from "../../enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { layTelegraph } from "../../enemies/bullets/Telegraph";
import { strikeHero } from "../../hero/strikeHero";
import { BaseBossSkill3_Kelm } from "../BaseBossSkill3_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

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

  protected onStateLogic(state: State): void {
    if (state === State.Start) {
      if (this.announced === 0) this.lay();
      this.tips?.updateFillRange(this.announced);
    } else {
      this.tips?.doActionFuncOnce();
      this.tips = null;
    }
  }

  private lay(): void {
    const { bulletPrefabPath: key, weaponData } = this;
    this.tips = layTelegraph(key, EnemyBullet_RadianTips_Kelm, this.node);
    this.tips?.onInit(key, weaponData.arg_1, (isHit) => {
      if (isHit) strikeHero(this.node, true, this.blow);
    });
  }
}

registerEnemySkill(117, BossSkill3_RangeAttack_Kelm);
