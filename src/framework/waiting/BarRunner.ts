import { Component, type Label, type Node, type Sprite } from "#engine";

/** Runs along a bar where its filling ends, and says how far it is. */
export class BarRunner extends Component {
  /** Filled along a line. */
  bar!: Sprite;
  runner!: Node;
  lbl_share!: Label;

  override onEnable(): void {
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const share = Math.min(1, this.bar.fillRange);
    this.runner.x = (share - 0.5) * this.bar.node.width;
    this.lbl_share.text = `${Math.round(share * 100)}%`;
  }
}
