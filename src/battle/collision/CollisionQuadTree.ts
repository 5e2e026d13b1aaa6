import type { ColliderBox } from "#engine";

interface Quarters {
  leftBelow: CollisionQuadTree;
  rightBelow: CollisionQuadTree;
  leftAbove: CollisionQuadTree;
  rightAbove: CollisionQuadTree;
}

/**
 * Finds the boxes near a box without looking at all of them: an area with many is split into quarters, and those again.
 * A box lies in every quarter that it touches. Quarters are kept for the next frame, so that filling them makes no new
 * objects.
 */
export class CollisionQuadTree {
  private readonly objects: ColliderBox[] = [];
  private count = 0;
  private nodes: Quarters | null = null;
  private isSplit = false;
  private middleX = 0;
  private middleY = 0;
  private width = 0;
  private height = 0;

  constructor(
    private readonly max_objects = 10,
    private readonly max_levels = 4,
    private readonly level = 0,
  ) {}

  /** Empties the tree, which covers the given area from now on. */
  clear(x: number, y: number, width: number, height: number): void {
    this.middleX = x + width / 2;
    this.middleY = y + height / 2;
    this.width = width;
    this.height = height;
    this.empty();
  }

  insert(box: ColliderBox): void {
    if (this.isSplit) {
      this.insertBelow(box);
      return;
    }
    this.objects[this.count++] = box;
    if (this.count > this.max_objects && this.level < this.max_levels) this.split();
  }

  /**
   * Appends the boxes that overlap the given one to the first `count` of `found`, and returns how many these are then.
   * Each is found once; those that the box has met before are left out.
   */
  retrieve(box: ColliderBox, found: ColliderBox[], count = 0): number {
    if (this.isSplit) return this.retrieveBelow(box, found, count);
    for (let i = 0; i < this.count; i++) {
      const other = this.objects[i] as ColliderBox;
      if (!other.overlaps(box) || other.metBy === box) continue;
      other.metBy = box;
      found[count++] = other;
    }
    return count;
  }

  private split(): void {
    this.nodes ??= {
      leftBelow: this.quarter(),
      rightBelow: this.quarter(),
      leftAbove: this.quarter(),
      rightAbove: this.quarter(),
    };
    const { leftBelow, rightBelow, leftAbove, rightAbove } = this.nodes;
    leftBelow.clearIn(this, -1, -1);
    rightBelow.clearIn(this, 1, -1);
    leftAbove.clearIn(this, -1, 1);
    rightAbove.clearIn(this, 1, 1);
    this.isSplit = true;
    for (let i = 0; i < this.count; i++) this.insertBelow(this.objects[i] as ColliderBox);
  }

  /** Handing over the corner as numbers would leave a box for each of them behind, thousands a second. */
  private clearIn(whole: CollisionQuadTree, right: 1 | -1, up: 1 | -1): void {
    this.width = whole.width / 2;
    this.height = whole.height / 2;
    this.middleX = whole.middleX + (right * this.width) / 2;
    this.middleY = whole.middleY + (up * this.height) / 2;
    this.empty();
  }

  private empty(): void {
    this.count = 0;
    this.isSplit = false;
  }

  private quarter(): CollisionQuadTree {
    return new CollisionQuadTree(this.max_objects, this.max_levels, this.level + 1);
  }

  private insertBelow(box: ColliderBox): void {
    const { leftBelow, rightBelow, leftAbove, rightAbove } = this.nodes as Quarters;
    const isLeft = box.left <= this.middleX;
    const isRight = box.right >= this.middleX;
    if (box.bottom <= this.middleY) {
      if (isLeft) leftBelow.insert(box);
      if (isRight) rightBelow.insert(box);
    }
    if (box.top >= this.middleY) {
      if (isLeft) leftAbove.insert(box);
      if (isRight) rightAbove.insert(box);
    }
  }

  private retrieveBelow(box: ColliderBox, found: ColliderBox[], before: number): number {
    const { leftBelow, rightBelow, leftAbove, rightAbove } = this.nodes as Quarters;
    const isLeft = box.left <= this.middleX;
    const isRight = box.right >= this.middleX;
    let count = before;
    if (box.bottom <= this.middleY) {
      if (isLeft) count = leftBelow.retrieve(box, found, count);
      if (isRight) count = rightBelow.retrieve(box, found, count);
    }
    if (box.top >= this.middleY) {
      if (isLeft) count = leftAbove.retrieve(box, found, count);
      if (isRight) count = rightAbove.retrieve(box, found, count);
    }
    return count;
  }
}
