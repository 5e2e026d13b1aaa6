import type { Vec2 } from "#engine";
import { EnemyManager_Kelm } from "../enemies/EnemyManager_Kelm";
import { CoolDownWeapon } from "./CoolDownWeapon";
import { directionTo } from "./directions";

/** A weapon that waits for somebody to fire at: it stays ready as long as nobody is there. */
export abstract class AimedWeapon extends CoolDownWeapon {
  override onFire(): void {
    const target = EnemyManager_Kelm.ins.getNearestEnemyPos();
    if (!target || !this.onFireAt(directionTo(this.player, target))) this.timer = this.waitTime;
  }

  /** Fires towards the nearest enemy; false if there was nothing to fire. */
  protected abstract onFireAt(direction: Vec2): boolean;
}
