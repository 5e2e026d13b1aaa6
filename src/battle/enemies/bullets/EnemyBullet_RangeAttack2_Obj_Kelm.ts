import type { BoxCollider, ClipPlayer } from "#engine";
import { EnemyBullet } from "./EnemyBullet";

/** A slash through the air, as long as it is told. */
export class EnemyBullet_RangeAttack2_Obj_Kelm extends EnemyBullet {
  collider!: BoxCollider;
  effectNode!: ClipPlayer;
  effectAnimDuration = 0.33;
  private timer = 0;

  onInit(power: number, length: number, key: string): void {
    this.begin(power, key);
    this.timer = this.effectAnimDuration;
    this.collider.width = this.effectNode.node.width = length;
    this.effectNode.play();
  }

  protected act(dt: number): void {
    this.timer -= dt;
    if (this.timer <= 0) this.onRecovery();
  }
}
