import { Collider } from "#engine";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import type { BasePlayerWeapon_Kelm } from "./BasePlayerWeapon_Kelm";
import { PlayerShot } from "./PlayerShot";

/** A shot that comes in swarms: it waits for its next flight where the last one ended, unseen and harmless. */
export abstract class SwarmShot extends PlayerShot {
  isAlive = false;
  declare protected collider: Collider;

  override onLoad(): void {
    this.collider = this.node.getComponent(Collider) as Collider;
    this.collider.enabled = this.isAlive;
  }

  override onRecovery(): void {
    this.isAlive = false;
    this.collider.enabled = false;
    NodePoolManager.getInstance().recoveryNodeButOnlyOpacity(this.poolKey, this.node);
  }

  protected override get isOut(): boolean {
    return this.isAlive;
  }

  protected begin(weapon: BasePlayerWeapon_Kelm, isSharp = true): void {
    this.weapon = weapon;
    this.isAlive = true;
    this.collider.enabled = isSharp;
  }
}
