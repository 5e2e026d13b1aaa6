/** A point or a vector; y points up. */
export interface Vec2 {
  x: number;
  y: number;
}

/** Minimum corner and size. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export const makeMatrix = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });

/** From the world's space to itself. */
export const WORLD: Readonly<Matrix> = makeMatrix();

export const DEGREES = 180 / Math.PI;

export function contains(rect: Rect, x: number, y: number): boolean {
  return x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;
}

export function transform(m: Matrix, x: number, y: number, out: Vec2): Vec2 {
  out.x = m.a * x + m.c * y + m.tx;
  out.y = m.b * x + m.d * y + m.ty;
  return out;
}

/** The point that the matrix sends to (x, y); a matrix that flattens everything gives its own origin. */
export function transformBack(m: Matrix, x: number, y: number, out: Vec2): Vec2 {
  const det = m.a * m.d - m.b * m.c;
  const k = det === 0 ? 0 : 1 / det;
  const dx = x - m.tx;
  const dy = y - m.ty;
  out.x = (m.d * dx - m.c * dy) * k;
  out.y = (m.a * dy - m.b * dx) * k;
  return out;
}
