import type { BoxCollider, Node, Particles, Sprite } from "#engine";
import { MotionTrail } from "../MotionTrail";
import { PlayerBullet } from "../PlayerBullet";

/** What a summoned sword is doing. */
export enum SwordState {
  Idle = 0,
  Attack = 1,
  Return = 2,
  Spin = 3,
}

/** A sword that its weapon moves. It cuts only while it is told to. */
export class PlayerBullet_SummonSword_Kelm extends PlayerBullet {
  collider!: BoxCollider;
  tail: Node | null = null;
  /** The giant sword's picture, of which a part can be cut off, and the sparks that it strews. */
  sprite: Sprite | null = null;
  particle: Particles | null = null;
  /** Hides where it is cut off. */
  rift: Node | null = null;
  isHurt = false;
  state = SwordState.Idle;
  /** The last one that it has begun; −1 to begin anew. */
  lastState = -1;
  /** Attacks since it left the hero. */
  curAttTimes = 0;

  setHurtState(isHurt: boolean): void {
    this.isHurt = isHurt;
    this.collider.enabled = isHurt;
    const trail = this.tail?.getComponent(MotionTrail);
    if (!this.tail || !trail) return;
    this.tail.opacity = isHurt ? 255 : 0;
    trail.isActive = isHurt;
  }

  protected override onHit(enemy: Node): void {
    if (this.isHurt) super.onHit(enemy);
  }
}
