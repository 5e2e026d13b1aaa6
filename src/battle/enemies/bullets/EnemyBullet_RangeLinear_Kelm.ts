import type { Vec2 } from "#engine";
import { EnemyBullet } from "./EnemyBullet";

/** Seconds that it still flies once it has hit. */
const AFTER_HIT = 0.1;

/** Flies straight on. */
export class EnemyBullet_RangeLinear_Kelm extends EnemyBullet {
  moveSpeed = 400;
  private readonly moveDir: Vec2 = { x: 1, y: 0 };
  private life = 0;

  onInit(direction: Readonly<Vec2>, power: number, life: number, key: string): void {
    this.begin(power, key);
    this.moveDir.x = direction.x;
    this.moveDir.y = direction.y;
    this.life = life;
    this.face(direction);
  }

  protected act(dt: number): void {
    this.life -= dt;
    if (this.life <= 0) this.onRecovery();
    else this.move(this.moveDir, this.moveSpeed * dt);
  }

  protected override onHit(): void {
    super.onHit();
    this.life = Math.min(AFTER_HIT, this.life);
  }
}
