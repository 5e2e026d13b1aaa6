import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { IEffect } from "../../abilities/IEffect";
import { EnemyBuff_Stun_Kelm } from "../../enemies/buffs/EnemyBuff_Stun_Kelm";

/** Lets a pig see stars, and then leaves it alone for a while. */
export class StunEffect_Kelm extends IEffect<[seconds: number, cooldown: number]> {
  timer = 0;
  coolDownTime = 0;

  override immediately(seconds: number, cooldown: number): void {
    this.gasCom.node.emit(Config.e_OnTryAddBuffToEnemy, EnemyBuff_Stun_Kelm, [seconds, cooldown]);
    this.coolDownTime = cooldown;
  }

  override duration(dt: number): void {
    this.timer += dt;
    if (this.timer >= this.coolDownTime) this.gasCom.removeEffect(StunEffect_Kelm);
  }

  override reset(): void {
    this.timer = 0;
    this.coolDownTime = 0;
  }
}
