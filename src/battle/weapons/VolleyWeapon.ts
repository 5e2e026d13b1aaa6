import { CoolDownWeapon } from "./CoolDownWeapon";

/** A weapon that fires some shots close after one another, and cools down from the last of them. */
export abstract class VolleyWeapon extends CoolDownWeapon {
  /** Shots of the current volley so far; one that found no bullet counts too. */
  currFireCount = 0;

  protected abstract readonly shotInterval: number;

  protected override get waitTime(): number {
    return this.currFireCount > 0 ? this.shotInterval : this.fireCoolDownTime;
  }

  override onFire(): void {
    this.currFireCount++;
    this.onShoot(this.currFireCount);
    if (this.currFireCount >= this.bulletCount) this.currFireCount = 0;
  }

  /** One shot of a volley, counted from 1. */
  protected abstract onShoot(shot: number): void;
}
