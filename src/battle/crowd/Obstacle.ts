import { Vector2 } from "./Vector2";

/** A side of a wall, from one corner to the next. */
export interface Obstacle {
  readonly point_: Vector2;
  readonly next_: Vector2;
}

/** Whether the way from a to b, widened by the radius, misses the wall. */
export function isClearOf({ point_, next_ }: Obstacle, a: Vector2, b: Vector2, radius: number): boolean {
  const crosses =
    Vector2.leftOf(a, b, point_) * Vector2.leftOf(a, b, next_) < 0 &&
    Vector2.leftOf(point_, next_, a) * Vector2.leftOf(point_, next_, b) < 0;
  if (crosses) return false;
  const distSq = Math.min(
    Vector2.distSqPointLineSegment(a, b, point_),
    Vector2.distSqPointLineSegment(a, b, next_),
    Vector2.distSqPointLineSegment(point_, next_, a),
    Vector2.distSqPointLineSegment(point_, next_, b),
  );
  return distSq > radius * radius;
}
