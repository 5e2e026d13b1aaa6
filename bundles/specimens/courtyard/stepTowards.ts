import type { Node } from "#engine";

/**
 * Takes a figure nearer to a place, facing it, and draws it before all who stand further back. False once it is there.
 */
export function stepTowards(node: Node, x: number, y: number, distance: number): boolean {
  const dx = x - node.x;
  const dy = y - node.y;
  const left = Math.hypot(dx, dy);
  if (left <= distance) return false;
  node.setPosition(node.x + (dx / left) * distance, node.y + (dy / left) * distance);
  node.zIndex = -node.y;
  if (Math.abs(dx) > distance) node.scaleX = Math.sign(dx);
  return true;
}
