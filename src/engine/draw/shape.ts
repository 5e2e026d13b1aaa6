import { Component } from "../core/component";
import { Drawing } from "./drawing";
import type { Painter } from "./painter";

/** Shows flat shapes in its node's colour; code draws them: `shape.drawing.circle(0, 0, 40)`. */
export class Shape extends Component {
  readonly drawing = new Drawing();

  override paint(painter: Painter): void {
    this.drawing.paint(painter);
  }
}
