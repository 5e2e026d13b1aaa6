import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { EnemyBullet_RangeFall_Kelm } from "../bullets/EnemyBullet_RangeFall_Kelm";
import { RangedSkill, Step } from "./RangedSkill";

/** Seconds before the first strike, and between two of them. */
const CAST = 0.5;
const INTERVAL = 0.2;

/** Calls down strikes on the place where the hero will be, if he keeps going. */
export class EnemySkill_RangeFall_Kelm extends RangedSkill {
  private strikes = 0;

  override onResetData(): void {
    super.onResetData();
    this.strikes = 0;
  }

  onFire(): void {
    this.strikes++;
    if (this.strikes >= this.bulletCount) this.enter(Step.Cooldown, this.fireCoolDownTime);
    else this.timer = INTERVAL;
    const { x, y } = Data.PlayerNode;
    const { PlayerMoveDir: way, PlayerGamingInfo: hero } = Data;
    const at = { x: x + way.x * hero.moveSpeed, y: y + way.y * hero.moveSpeed };
    const strike = this.launch(EnemyBullet_RangeFall_Kelm, Data.enemyBulletNode_middle, at);
    strike?.onInit(this.enemyTs.damagePoint_range, this.bulletPrefabPath);
  }

  protected override windUp(): void {
    this.enter(Step.WindUp, CAST);
  }
}

registerEnemySkill(3, EnemySkill_RangeFall_Kelm);
