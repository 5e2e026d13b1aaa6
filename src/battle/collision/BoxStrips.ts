import type { ColliderBox } from "#engine";

const STRIPS = 32;

/**
 * The boxes of a group, sorted anew in every frame into upright strips of the field. Each lies in that of its middle, so
 * whoever looks for them looks as much farther to both sides as the broadest of them reaches.
 */
export class BoxStrips {
  /** The first `count` of them are those of this frame. */
  private readonly boxes: ColliderBox[] = [];
  private count = 0;
  private readonly sorted: ColliderBox[] = [];
  /** Left, right, bottom and top of each sorted box. */
  private sides = new Float64Array(4 * 64);
  /** Where each strip begins, and where the last one ends. */
  private readonly starts = new Uint32Array(STRIPS + 1);
  private left = 0;
  private width = 1;
  private reach = 0;

  clear(): void {
    this.count = 0;
    this.reach = 0;
  }

  add(box: ColliderBox): void {
    this.boxes[this.count++] = box;
    const half = (box.right - box.left) / 2;
    if (half > this.reach) this.reach = half;
  }

  /** Nothing more comes; the strips cover the field between these edges. */
  sort(left: number, right: number): void {
    const { boxes, count, sorted, starts } = this;
    this.left = left;
    this.width = Math.max(1, (right - left) / STRIPS);
    if (this.sides.length < 4 * count) this.sides = new Float64Array(8 * count);
    starts.fill(0);
    for (let i = 0; i < count; i++) (starts[this.stripOfBox(boxes[i] as ColliderBox)] as number)++;
    for (let strip = 1; strip <= STRIPS; strip++) (starts[strip] as number) += starts[strip - 1] as number;
    for (let i = 0; i < count; i++) {
      const box = boxes[i] as ColliderBox;
      const place = --(starts[this.stripOfBox(box)] as number);
      sorted[place] = box;
      this.sides[4 * place] = box.left;
      this.sides[4 * place + 1] = box.right;
      this.sides[4 * place + 2] = box.bottom;
      this.sides[4 * place + 3] = box.top;
    }
  }

  /**
   * Appends to the first `count` of `found` the boxes that overlap the given one, and returns how many these are then.
   * Those that registered later are left out, and those that the box has met before.
   */
  find(box: ColliderBox, found: ColliderBox[], count: number): number {
    const { left, right, bottom, top } = box;
    const { sides, sorted, starts, reach } = this;
    const end = starts[this.stripOf(right + reach) + 1] as number;
    for (let i = starts[this.stripOf(left - reach)] as number; i < end; i++) {
      const at = 4 * i;
      // two boxes lie apart at one end only, so a product says as much as two comparisons, and is guessed right more often
      if (!((top - (sides[at + 2] as number)) * ((sides[at + 3] as number) - bottom) >= 0)) continue;
      if (!((right - (sides[at] as number)) * ((sides[at + 1] as number) - left) >= 0)) continue;
      const other = sorted[i] as ColliderBox;
      if (other.place < box.place && other.metBy !== box) found[count++] = other;
    }
    return count;
  }

  private stripOfBox({ left, right }: ColliderBox): number {
    return this.stripOf((left + right) / 2);
  }

  /** A box that is not a number lies in the first strip, and overlaps nothing. */
  private stripOf(x: number): number {
    return Math.max(0, Math.min(STRIPS - 1, Math.floor((x - this.left) / this.width))) || 0;
  }
}
