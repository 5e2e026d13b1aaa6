import type { Matrix, Vec2 } from "../core/geometry";
import { Collider } from "./collider";

/** Any shape without holes; its corners go round in either direction, and it may be hollowed. */
export class PolygonCollider extends Collider {
  override readonly outline: number[] = [];
  private corners: readonly Vec2[] = [];

  get points(): readonly Vec2[] {
    return this.corners;
  }
  set points(points: readonly Vec2[]) {
    this.corners = points;
    this.reshape();
  }

  protected override project({ a, b, c, d, tx, ty }: Readonly<Matrix>): void {
    const { corners, outline, box } = this;
    outline.length = 2 * corners.length;
    box.left = box.bottom = Number.POSITIVE_INFINITY;
    box.right = box.top = Number.NEGATIVE_INFINITY;
    for (let i = 0; i < corners.length; i++) {
      const corner = corners[i] as Vec2;
      const px = corner.x + this.offsetX;
      const py = corner.y + this.offsetY;
      const x = a * px + c * py + tx;
      const y = b * px + d * py + ty;
      outline[2 * i] = x;
      outline[2 * i + 1] = y;
      box.left = Math.min(box.left, x);
      box.right = Math.max(box.right, x);
      box.bottom = Math.min(box.bottom, y);
      box.top = Math.max(box.top, y);
    }
  }
}
