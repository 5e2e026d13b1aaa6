import type { Node } from "#engine";
import { Config_Gaming_Kelm } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { EnemyBuff_MoveSpeedBoost_Kelm } from "../buffs/EnemyBuff_MoveSpeedBoost_Kelm";
import { EnemyManager_Kelm } from "../EnemyManager_Kelm";
import { BulletSkill } from "./BulletSkill";

const RANGE = 1000;
/** Seconds for which he calls, and between two calls. */
const CALLING = 3;
const INTERVAL = 0.5;

enum Step {
  Walk,
  Call,
  Cooldown,
}

/** Stops, and with six calls drives on everybody around him. */
export class EnemySkill_MoveSpeedBoost_Kelm extends BulletSkill {
  private step = Step.Walk;
  private timer = 1;
  private callsLeft = 0;
  private aura: Node | null = null;

  onResetData(): void {
    this.step = Step.Walk;
    this.timer = 1;
  }

  onUpdate(dt: number, isActive: boolean): void {
    if (!isActive) return;
    this.timer -= dt;
    if (this.step === Step.Call) this.call();
    else if (this.timer > 0) return;
    else if (this.step === Step.Walk) this.onFire();
    else this.enemyTs.onChangeUsingSkill();
  }

  onFire(): void {
    this.aura = this.take(EffectMag_Kelm.ins.effectNode_low, this.node);
    if (!this.aura) return;
    this.step = Step.Call;
    this.timer = CALLING;
    this.callsLeft = CALLING / INTERVAL;
  }

  override onRecovery(): void {
    if (this.aura) NodePoolManager.getInstance().recoveryNode(this.bulletPrefabPath, this.aura);
    this.aura = null;
  }

  private call(): void {
    this.enemyTs.onSetMovementState(false);
    if (this.timer <= (this.callsLeft - 1) * INTERVAL) {
      this.callsLeft--;
      this.hurryAll();
    }
    if (this.timer > 0) return;
    this.onRecovery();
    this.step = Step.Cooldown;
    this.timer = this.fireCoolDownTime;
    this.enemyTs.onSetMovementState(true);
  }

  private hurryAll(): void {
    const args = [this.weaponData.arg_1, Config_Gaming_Kelm.EnemyBuff_CooldownTime_MoveSpeedBoost];
    for (const enemy of EnemyManager_Kelm.ins.getEnemyInRange(this.node, RANGE))
      enemy.emit(Config.e_OnTryAddBuffToEnemy, EnemyBuff_MoveSpeedBoost_Kelm, args);
  }
}

registerEnemySkill(5, EnemySkill_MoveSpeedBoost_Kelm);
