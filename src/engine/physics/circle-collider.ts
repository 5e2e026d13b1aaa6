import type { Matrix } from "../core/geometry";
import { Collider } from "./collider";

export class CircleCollider extends Collider {
  override readonly circle = { x: 0, y: 0, radius: 0 };
  private r = 0;

  get radius(): number {
    return this.r;
  }
  set radius(value: number) {
    this.r = value;
    this.markStale();
  }

  /** Stays round under uneven scales: the larger one counts. */
  protected override project({ a, b, c, d, tx, ty }: Readonly<Matrix>): void {
    const x = a * this.offsetX + c * this.offsetY + tx;
    const y = b * this.offsetX + d * this.offsetY + ty;
    const radius = this.r * Math.sqrt(Math.max(a * a + b * b, c * c + d * d));
    const { circle, box } = this;
    circle.x = x;
    circle.y = y;
    circle.radius = radius;
    box.left = x - radius;
    box.right = x + radius;
    box.bottom = y - radius;
    box.top = y + radius;
  }
}
