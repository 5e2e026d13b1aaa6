import { complain } from "../core/complain";
import type { Collider } from "./collider";

type Circle = NonNullable<Collider["circle"]>;
/** World corners, x and y in turn. */
type Outline = readonly number[];

/** Whether two shapes have a point in common; their boxes are known to overlap. */
export function intersect(a: Collider, b: Collider): boolean {
  if (a.circle) {
    if (b.circle) return circlesMeet(a.circle, b.circle);
    if (b.outline) return outlineMeetsCircle(b.outline, a.circle);
  } else if (a.outline) {
    if (b.circle) return outlineMeetsCircle(a.outline, b.circle);
    if (b.outline) return outlinesMeet(a.outline, b.outline);
  }
  complain(`6601: no test for contacts of ${a.constructor.name} and ${b.constructor.name}`);
  return false;
}

function circlesMeet(a: Circle, b: Circle): boolean {
  const dx = a.x - b.x;
  const dy = a.y - b.y;
  const reach = a.radius + b.radius;
  return dx * dx + dy * dy <= reach * reach;
}

function outlineMeetsCircle(outline: Outline, { x, y, radius }: Circle): boolean {
  if (holds(outline, x, y)) return true;
  const reach = radius * radius;
  for (let i = 0, last = outline.length - 2; i < outline.length; last = i, i += 2) {
    if (squaredDistance(outline, last, i, x, y) <= reach) return true;
  }
  return false;
}

/** Sides cross, or one lies within the other. */
function outlinesMeet(a: Outline, b: Outline): boolean {
  for (let i = 0, lastI = a.length - 2; i < a.length; lastI = i, i += 2) {
    for (let k = 0, lastK = b.length - 2; k < b.length; lastK = k, k += 2) {
      if (sidesCross(a, lastI, i, b, lastK, k)) return true;
    }
  }
  return holds(a, b[0] as number, b[1] as number) || holds(b, a[0] as number, a[1] as number);
}

/** Counts the sides to the right of the point: an odd number means inside. */
function holds(outline: Outline, x: number, y: number): boolean {
  let isInside = false;
  for (let i = 0, last = outline.length - 2; i < outline.length; last = i, i += 2) {
    const ax = outline[last] as number;
    const ay = outline[last + 1] as number;
    const bx = outline[i] as number;
    const by = outline[i + 1] as number;
    if (ay > y !== by > y && x < ax + ((bx - ax) * (y - ay)) / (by - ay)) isInside = !isInside;
  }
  return isInside;
}

/** Whether the side of `a` between corners i and j has a point in common with the side of `b` between k and l. */
function sidesCross(a: Outline, i: number, j: number, b: Outline, k: number, l: number): boolean {
  const ax = a[i] as number;
  const ay = a[i + 1] as number;
  const bx = b[k] as number;
  const by = b[k + 1] as number;
  const ux = (a[j] as number) - ax;
  const uy = (a[j + 1] as number) - ay;
  const vx = (b[l] as number) - bx;
  const vy = (b[l + 1] as number) - by;
  const wx = bx - ax;
  const wy = by - ay;
  const across = ux * vy - uy * vx;
  // parallel sides that lie on each other: their neighbours cross, or one outline lies within the other
  if (across === 0) return false;
  const alongA = (wx * vy - wy * vx) / across;
  const alongB = (wx * uy - wy * ux) / across;
  return alongA >= 0 && alongA <= 1 && alongB >= 0 && alongB <= 1;
}

/** From a point to the side between corners i and j. */
function squaredDistance(outline: Outline, i: number, j: number, x: number, y: number): number {
  const ax = outline[i] as number;
  const ay = outline[i + 1] as number;
  const ux = (outline[j] as number) - ax;
  const uy = (outline[j + 1] as number) - ay;
  const length = ux * ux + uy * uy;
  const along = length === 0 ? 0 : ((x - ax) * ux + (y - ay) * uy) / length;
  const k = Math.max(0, Math.min(1, along));
  const dx = ax + k * ux - x;
  const dy = ay + k * uy - y;
  return dx * dx + dy * dy;
}
