import { Component, Node } from "#engine";

/** Seconds in which the arena gets light again. */
const DAWN = 0.25;

/** The dark behind the views of a battle: it does not leave with them at once, which would dazzle. */
export class Dusk extends Component {
  views!: (Node | Component)[];
  private light = 1;

  override onLoad(): void {
    this.node.opacity = 0;
  }

  override update(dt: number): void {
    const { node } = this;
    if (this.views.some(isOpen)) this.light = 0;
    else if (this.light < 1) this.light = Math.min(1, this.light + dt / DAWN);
    // as long as a view is there it brings its own dark
    node.opacity = this.light > 0 ? 255 * (1 - this.light) : 0;
  }
}

const isOpen = (view: Node | Component): boolean => (view instanceof Node ? view : view.node).active;
