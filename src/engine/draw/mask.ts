import { Component } from "../core/component";
import { type Clipping, setClipping } from "../input/touch";
import { Drawing } from "./drawing";
import type { Painter } from "./painter";

/** Shows and lets touch only those parts of what lies below its node that are inside a shape, or outside of it. */
export class Mask extends Component implements Clipping {
  /** The node's rectangle, or what code has drawn into `drawing`. */
  type: "rect" | "drawn" = "rect";
  isInverted = false;
  readonly drawing = new Drawing();

  override onEnable(): void {
    setClipping(this.node, this);
  }

  override onDisable(): void {
    setClipping(this.node, null);
  }

  shows(x: number, y: number): boolean {
    return this.covers(x, y) !== this.isInverted;
  }

  override paint(painter: Painter): void {
    painter.openMask(this.isInverted);
    if (this.type === "drawn") this.drawing.paint(painter);
    else painter.box(this.node);
    painter.applyMask();
  }

  private covers(x: number, y: number): boolean {
    if (this.type === "drawn") return this.drawing.contains(x, y);
    const { anchorX, anchorY, width, height } = this.node;
    const left = x + anchorX * width;
    const bottom = y + anchorY * height;
    return left >= 0 && left <= width && bottom >= 0 && bottom <= height;
  }
}
