import type { Node } from "./node";

/** Remembers a node for as long as it is there. One that left the scene, if only into a pool and back, is another now. */
export class Presence {
  private readonly wakes: number;

  constructor(readonly node: Node) {
    this.wakes = node.wakes;
  }

  get isHere(): boolean {
    return this.node.isActive && this.node.wakes === this.wakes;
  }
}
