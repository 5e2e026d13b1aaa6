import { frame } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import type { BasePlayerWeapon_Kelm } from "./BasePlayerWeapon_Kelm";
import { PlayerBullet, type Striker } from "./PlayerBullet";

/** A bullet that flies on its own once it is fired, and goes back to its pool by itself, at the latest with the battle. */
export abstract class PlayerShot<Weapon extends Striker = BasePlayerWeapon_Kelm> extends PlayerBullet<Weapon> {
  protected abstract readonly poolKey: string;

  override onEnable(): void {
    this.node.on(Config.e_OnExitBattleRoundRecoveryGameObjNode, this.onRecovery, this);
  }

  override onDisable(): void {
    this.node.off(Config.e_OnExitBattleRoundRecoveryGameObjNode, this.onRecovery, this);
  }

  override update(dt: number): void {
    if (GamingData_Kelm.isGamePause) return;
    // it turns a little with each step, and so flies another way in longer ones
    const steps = Math.max(1, frame.steps);
    for (let i = 0; i < steps && this.isOut; i++) this.fly(dt / steps);
  }

  onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(this.poolKey, this.node);
  }

  protected get isOut(): boolean {
    return this.isRunning;
  }

  protected abstract fly(dt: number): void;
}
