import { Component, view } from "#engine";

/** Stretches scenery to the edges of a screen that is broader than what was drawn. */
export class Broad extends Component {
  /** Design pixels for which it was drawn. Where bars take height from a tablet, it shows more than 960. */
  from = 960;

  override update(): void {
    this.node.scaleX = Math.max(1, view.width / this.from);
  }
}
