import { Component, type Label, type Node, type Sprite } from "#engine";

/** The most that the filling grows in a frame. */
const STRIDE = 0.08;

/**
 * Runs along a bar with the end of its filling, and says how far it is. Progress comes in leaps, and may fall back a
 * little; what is seen runs after it, and only a new start goes back.
 */
export class BarRunner extends Component {
  /** As full as its owner says, and not to be seen. */
  bar!: Sprite;
  filling!: Sprite;
  runner!: Node;
  lbl_share!: Label;

  override onEnable(): void {
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const { bar, filling } = this;
    const goal = Math.min(1, bar.fillRange);
    const share = goal === 0 ? 0 : Math.max(filling.fillRange, Math.min(goal, filling.fillRange + STRIDE));
    filling.fillRange = share;
    this.runner.x = (share - 0.5) * filling.node.width;
    this.lbl_share.text = `${Math.round(share * 100)}%`;
  }
}
