import type { Painter } from "./painter";

/** Corners that are still to be cut off, in their order round the outline. */
let left = new Uint16Array(64);

/** Twice the area of a triangle; less than nothing if its corners turn right. */
function areaOf(points: Float64Array, a: number, b: number, c: number): number {
  const x = points[2 * a] as number;
  const y = points[2 * a + 1] as number;
  return (
    ((points[2 * b] as number) - x) * ((points[2 * c + 1] as number) - y) -
    ((points[2 * c] as number) - x) * ((points[2 * b + 1] as number) - y)
  );
}

/** Fills an outline, x and y of its corners in turn. It may have dents: corners are cut off until nothing is left. */
export function fillOutline(painter: Painter, points: Float64Array): void {
  let count = points.length / 2;
  if (count > left.length) left = new Uint16Array(count);
  let turn = 0;
  for (let i = 0; i < count; i++) {
    left[i] = i;
    turn += areaOf(points, 0, i, (i + 1) % count);
  }
  for (let i = 0, missed = 0; count > 2; ) {
    const next = (i + 1) % count;
    const a = left[i] as number;
    const b = left[next] as number;
    const c = left[(i + 2) % count] as number;
    // where lines cross one another, none may be free
    if (missed < count && !isFree(points, count, a, b, c, turn)) {
      missed++;
      i = next;
      continue;
    }
    put(painter, points, a);
    put(painter, points, b);
    put(painter, points, c);
    put(painter, points, c);
    left.copyWithin(next, next + 1, count);
    count--;
    missed = 0;
    i %= count;
  }
}

/** Whether a corner can be cut off: it points outwards, and no other one lies in what would go. */
function isFree(points: Float64Array, count: number, a: number, b: number, c: number, turn: number): boolean {
  if (areaOf(points, a, b, c) * turn < 0) return false;
  for (let i = 0; i < count; i++) {
    const point = left[i] as number;
    const isInside =
      areaOf(points, a, b, point) * turn > 0 &&
      areaOf(points, b, c, point) * turn > 0 &&
      areaOf(points, c, a, point) * turn > 0;
    if (isInside) return false;
  }
  return true;
}

function put(painter: Painter, points: Float64Array, point: number): void {
  painter.corner(points[2 * point] as number, points[2 * point + 1] as number, 0, 0);
}
