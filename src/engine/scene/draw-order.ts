import type { Node } from "../core/node";

const sorted = new WeakMap<Node, { at: number; children: Node[] }>();

/** A node's children from the lowest to the highest: by `zIndex`, then by their place among the siblings. */
export function drawOrder(node: Node): readonly Node[] {
  let flat = true;
  for (const child of node.children) {
    if (child.zIndex !== 0) {
      flat = false;
      break;
    }
  }
  if (flat) return node.children;
  let known = sorted.get(node);
  if (known?.at !== node.orders) {
    known = { at: node.orders, children: [...node.children].sort((a, b) => a.zIndex - b.zIndex) };
    sorted.set(node, known);
  }
  return known.children;
}
