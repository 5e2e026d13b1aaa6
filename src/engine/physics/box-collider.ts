import type { Matrix } from "../core/geometry";
import { Collider } from "./collider";

export class BoxCollider extends Collider {
  override readonly outline = [0, 0, 0, 0, 0, 0, 0, 0];
  private w = 0;
  private h = 0;

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.w = value;
    this.markStale();
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.h = value;
    this.markStale();
  }

  protected override project({ a, b, c, d, tx, ty }: Readonly<Matrix>): void {
    const x = a * this.offsetX + c * this.offsetY + tx;
    const y = b * this.offsetX + d * this.offsetY + ty;
    // from the centre to the middles of the right and of the upper side
    const rightX = (a * this.w) / 2;
    const rightY = (b * this.w) / 2;
    const upX = (c * this.h) / 2;
    const upY = (d * this.h) / 2;
    const { outline, box } = this;
    outline[0] = x - rightX - upX;
    outline[1] = y - rightY - upY;
    outline[2] = x + rightX - upX;
    outline[3] = y + rightY - upY;
    outline[4] = x + rightX + upX;
    outline[5] = y + rightY + upY;
    outline[6] = x - rightX + upX;
    outline[7] = y - rightY + upY;
    const halfWidth = Math.abs(rightX) + Math.abs(upX);
    const halfHeight = Math.abs(rightY) + Math.abs(upY);
    box.left = x - halfWidth;
    box.right = x + halfWidth;
    box.bottom = y - halfHeight;
    box.top = y + halfHeight;
  }
}
