import { Component } from "../core/component";
import type { Painter } from "./painter";

/**
 * Changes the colours of everything on its node and below: what is out of reach turns grey, what was hit flashes white.
 * It stands before the other components of its node.
 */
export class Shade extends Component {
  /** From 0 to 1. */
  grey = 0;
  flash = 0;

  override paint(painter: Painter): void {
    painter.shadeAll(this.grey, this.flash);
  }
}
