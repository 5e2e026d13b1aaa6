import { type Collider, Component } from "#engine";
import type { PlayerBullet_EighteenDragonPalms_Kelm } from "./PlayerBullet_EighteenDragonPalms_Kelm";

/** A part of the dragon's body. Whoever it touches is hit by the dragon. */
export class DragonLimb extends Component {
  dragon!: PlayerBullet_EighteenDragonPalms_Kelm;

  override onCollisionEnter(other: Collider, own: Collider): void {
    this.dragon.onCollisionEnter(other, own);
  }
}
