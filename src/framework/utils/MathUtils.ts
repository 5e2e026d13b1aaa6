import type { Vec2 } from "#engine";

export const MathUtils = {
  lerp(a: number, b: number, t: number): number {
    return a + (b - a) * t;
  },

  /** One step nearer to a goal, and never past it. */
  approach(now: number, goal: number, step: number): number {
    return now + Math.max(-step, Math.min(step, goal - now));
  },

  lerpVec2(a: Vec2, b: Vec2, t: number): Vec2 {
    return { x: MathUtils.lerp(a.x, b.x, t), y: MathUtils.lerp(a.y, b.y, t) };
  },

  /** The foot of the perpendicular from `to` on the line through `on`; the direction has the length 1. */
  closestPointOnLine(on: Vec2, direction: Vec2, to: Vec2): Vec2 {
    const along = (to.x - on.x) * direction.x + (to.y - on.y) * direction.y;
    return { x: on.x + direction.x * along, y: on.y + direction.y * along };
  },

  /** Where a value stands in a rising list, or −1. */
  binarySearchIndex(list: readonly number[], value: number): number {
    let low = 0;
    let high = list.length - 1;
    while (low <= high) {
      const middle = Math.floor((low + high) / 2);
      const found = list[middle] as number;
      if (found === value) return middle;
      if (found < value) low = middle + 1;
      else high = middle - 1;
    }
    return -1;
  },
};
