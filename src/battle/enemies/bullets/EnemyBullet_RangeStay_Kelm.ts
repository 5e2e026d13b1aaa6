import { EnemyZone } from "./EnemyZone";

/** Lies where it was put, and hurts at once. */
export class EnemyBullet_RangeStay_Kelm extends EnemyZone {
  attackInterval = 0.5;

  protected get interval(): number {
    return this.attackInterval;
  }
}
