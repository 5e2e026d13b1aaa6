import type { Vec2 } from "#engine";
import { BasePlayerBullet_BP_Kelm } from "../items/BasePlayerBullet_BP_Kelm";
import type { BaseWeapon_BP_Kelm } from "../items/BaseWeapon_BP_Kelm";

/** Flies straight on until its time is over. */
export abstract class StraightBullet extends BasePlayerBullet_BP_Kelm {
  readonly moveDir: Vec2 = { x: 1, y: 0 };
  moveSpeed = 1200;
  /** Seconds left. */
  life = 3;

  protected begin(weapon: BaseWeapon_BP_Kelm, direction: Readonly<Vec2>, speed: number, life: number): void {
    this.weapon = weapon;
    this.moveSpeed = speed;
    this.life = life;
    this.turnTo(direction);
  }

  protected turnTo({ x, y }: Readonly<Vec2>): void {
    this.moveDir.x = x;
    this.moveDir.y = y;
  }

  protected override fly(dt: number): void {
    const { node, moveDir } = this;
    const way = this.moveSpeed * dt;
    node.setPosition(node.x + moveDir.x * way, node.y + moveDir.y * way);
    this.life -= dt;
    if (this.life < 0) this.onRecovery();
  }
}
