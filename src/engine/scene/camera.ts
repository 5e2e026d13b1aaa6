import { Component } from "../core/component";
import type { Vec2 } from "../core/geometry";
import type { Node } from "../core/node";
import { view } from "./view";

/**
 * Shows a subtree as seen from the camera's own node, upright. What no camera shows is drawn in design pixels with
 * the origin at the screen's centre.
 */
export class Camera extends Component {
  /** The subtree that is seen through this camera; its root stands at the world's origin. */
  subject!: Node;
  /** Half of what is seen from top to bottom, in world pixels. */
  halfHeight = view.designHeight / 2;

  override onEnable(): void {
    this.subject.camera = this;
  }

  override onDisable(): void {
    if (this.subject.camera === this) this.subject.camera = null;
  }

  /** Design pixels a world pixel. */
  get zoom(): number {
    return view.height / (this.halfHeight * 2);
  }

  /** From a point of the screen, in design pixels, to the world. */
  toWorld(x: number, y: number, out: Vec2 = { x: 0, y: 0 }): Vec2 {
    out.x = x / this.zoom + this.node.worldX;
    out.y = y / this.zoom + this.node.worldY;
    return out;
  }

  toScreen(x: number, y: number, out: Vec2 = { x: 0, y: 0 }): Vec2 {
    out.x = (x - this.node.worldX) * this.zoom;
    out.y = (y - this.node.worldY) * this.zoom;
    return out;
  }
}

/** The camera through which a node is seen. */
export function cameraOver(node: Node): Camera | null {
  for (let at: Node | null = node; at; at = at.parent) if (at.camera) return at.camera;
  return null;
}
