import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { PlayerWeapon_FlowersUAV_Kelm } from "./PlayerWeapon_FlowersUAV_Kelm";

/** Two arms of leaves that turn round the hero without end. */
export class PlayerWeapon_Super_FlowersUAV_Kelm extends PlayerWeapon_FlowersUAV_Kelm {
  /** Seconds between two pairs. */
  intervalFireTime = 0.05;

  /** The arms go round once in a cooldown. */
  override onResetData(): void {
    super.onResetData();
    this.intervalFireTime = 0.5 / this.bulletCount;
    this.radiansInterval = (2 * Math.PI * this.intervalFireTime) / this.fireCoolDownTime;
  }

  protected override get waitTime(): number {
    return this.currFireCount > 0 ? this.intervalFireTime : this.fireCoolDownTime;
  }

  override onFire(): void {
    this.currFireCount++;
    this.onShoot(this.currFireCount);
  }

  protected override onShoot(pair: number): void {
    super.onShoot(pair);
    this.throwLeaf(this.currRadians + Math.PI, pair);
  }
}

registerWeapon(WeaponType_Kelm.Super_FlowersUAV, PlayerWeapon_Super_FlowersUAV_Kelm);
