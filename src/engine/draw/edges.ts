import type { Node } from "../core/node";

/** An upright rectangle. */
export interface Edges {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

/** A rectangle on a texture, as shares of it from the upper left; the first corner is the lower left one. */
export interface Cut {
  u0: number;
  u1: number;
  v0: number;
  v1: number;
}

export const makeEdges = (): Edges => ({ left: 0, right: 0, bottom: 0, top: 0 });

/** A node's own rectangle, in its own space. */
export function edgesOf(node: Node, out: Edges): Edges {
  const { width, height } = node;
  out.left = -node.anchorX * width;
  out.right = out.left + width;
  out.bottom = -node.anchorY * height;
  out.top = out.bottom + height;
  return out;
}
