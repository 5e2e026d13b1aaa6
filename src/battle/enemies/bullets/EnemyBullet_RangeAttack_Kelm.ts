import type { CircleCollider, ClipPlayer } from "#engine";
import { EnemyBullet } from "./EnemyBullet";
import { EDGE, type GroundMark } from "./GroundMark";

/** Fills, breaks loose, and for a moment hits whoever is in it or walks in. */
export class EnemyBullet_RangeAttack_Kelm extends EnemyBullet {
  /** Seconds for which it rages. */
  activeTime = 1.03;
  tips!: GroundMark;
  efNode!: ClipPlayer;
  collider!: CircleCollider;
  private fillTime = 0;
  /** Seconds until it breaks loose; below 0 it rages. */
  private timer = 0;

  onInit(power: number, waitTime: number, fillTime: number, key: string): void {
    this.begin(power, key);
    this.fillTime = fillTime;
    this.timer = waitTime + fillTime;
    this.tips.progress = 0;
    this.tips.node.opacity = 255;
    this.efNode.node.opacity = 0;
    this.collider.enabled = false;
  }

  protected act(dt: number): void {
    this.timer -= dt;
    if (this.timer > 0) this.tips.progress = 1 - this.timer / this.fillTime;
    else if (!this.collider.enabled) this.breakLoose();
    else if (this.timer <= -this.activeTime) this.onRecovery();
  }

  private breakLoose(): void {
    this.timer = 0;
    this.tips.progress = 0;
    this.tips.node.opacity = EDGE;
    this.efNode.node.opacity = 255;
    this.efNode.play();
    this.collider.enabled = true;
  }
}
