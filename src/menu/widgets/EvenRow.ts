import { Component } from "#engine";

/** Shares its node's width evenly among the children. */
export class EvenRow extends Component {
  spacing = 10;

  override lateUpdate(): void {
    const { children, width } = this.node;
    const step = (width + this.spacing) / children.length;
    children.forEach((child, i) => {
      child.width = step - this.spacing;
      child.x = (i + 0.5) * step - (width + this.spacing) / 2;
    });
  }
}
