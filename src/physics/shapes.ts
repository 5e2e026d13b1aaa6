import { b2CircleShape, b2PolygonShape, type b2Shape } from "@box2d/core";

interface Surface {
  /** Tells the shapes of a body apart. */
  tag?: number;
  friction?: number;
  /** From 0 to 1: how much of its speed a bounce leaves. */
  restitution?: number;
  /** Feels contacts, but lets everything through. */
  isSensor?: boolean;
}

interface Placed extends Surface {
  /** Its middle, seen from the middle of the body. */
  x?: number;
  y?: number;
}

interface Box extends Placed {
  width: number;
  height: number;
  /** Degrees. */
  angle?: number;
}

interface Circle extends Placed {
  radius: number;
}

interface Polygon extends Surface {
  /** Up to eight corners of a convex area, seen from the middle of the body. */
  points: readonly (readonly [x: number, y: number])[];
}

/** Part of a body, in pixels. */
export type ShapeRow = Box | Circle | Polygon;

export function makeShape(row: ShapeRow, perMetre: number): b2Shape {
  if ("points" in row)
    return new b2PolygonShape().Set(row.points.map(([x, y]) => ({ x: x / perMetre, y: y / perMetre })));
  const middle = { x: (row.x ?? 0) / perMetre, y: (row.y ?? 0) / perMetre };
  if ("radius" in row) return new b2CircleShape().Set(middle, row.radius / perMetre);
  const [width, height] = [row.width / 2 / perMetre, row.height / 2 / perMetre];
  return new b2PolygonShape().SetAsBox(width, height, middle, ((row.angle ?? 0) * Math.PI) / 180);
}
