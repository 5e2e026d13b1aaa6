import type { Node } from "../core/node";

/** Whether no opacity of 0, its own or one above it, hides the node. Hidden nodes take touches like others. */
export function isSeen(node: Node): boolean {
  for (let at: Node | null = node; at; at = at.parent) if (at.opacity === 0) return false;
  return true;
}
