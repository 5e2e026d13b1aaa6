import { Component, view } from "#engine";

/** Stretches a picture that is made for the usual width where the screen is broader. */
export class Broad extends Component {
  override update(): void {
    this.node.scaleX = Math.max(1, view.width / view.designWidth);
  }
}
