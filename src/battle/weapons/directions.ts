import type { Vec2 } from "#engine";

/** Degrees counter-clockwise from the right. */
export const angleOf = ({ x, y }: Vec2): number => (Math.atan2(y, x) * 180) / Math.PI;

/** Of length 1 and counter-clockwise from the right. */
export const directionAt = (radians: number): Vec2 => ({ x: Math.cos(radians), y: Math.sin(radians) });

/** The direction from one place to another, of length 1; to the right if they are the same. */
export function directionTo(from: Vec2, to: Vec2): Vec2 {
  const x = to.x - from.x;
  const y = to.y - from.y;
  const distance = Math.hypot(x, y);
  return distance === 0 ? { x: 1, y: 0 } : { x: x / distance, y: y / distance };
}

export const turned = ({ x, y }: Vec2, radians: number): Vec2 => {
  const cos = Math.cos(radians);
  const sin = Math.sin(radians);
  return { x: x * cos - y * sin, y: x * sin + y * cos };
};
