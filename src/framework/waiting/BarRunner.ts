import { AFTER_SCENE_LAUNCH, Component, director, type Label, type Node, type Sprite } from "#engine";

/** The most that the filling grows in a frame. */
const STRIDE = 0.08;

/** How far the bar was that goes with its scene, until the next scene stands. */
let lastShare = 0;

/**
 * Runs along a bar with the end of its filling, and says how far it is. Progress comes in leaps, and may fall back a
 * little; what is seen runs after it, and only a new start goes back. A bar that takes another one's place goes on from
 * there.
 */
export class BarRunner extends Component {
  /** As full as its owner says, and not to be seen. */
  bar!: Sprite;
  filling!: Sprite;
  runner!: Node;
  lbl_share!: Label;
  private firstShare = 0;

  override onEnable(): void {
    this.firstShare = lastShare;
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const { bar, filling, firstShare } = this;
    const goal = Math.min(1, bar.fillRange);
    const seen = Math.max(firstShare, filling.fillRange);
    const share = goal === 0 ? firstShare : Math.max(seen, Math.min(goal, seen + STRIDE));
    filling.fillRange = share;
    this.runner.x = (share - 0.5) * filling.node.width;
    this.lbl_share.text = `${Math.round(share * 100)}%`;
  }

  override onDestroy(): void {
    lastShare = this.filling.fillRange;
    director.once(AFTER_SCENE_LAUNCH, () => {
      lastShare = 0;
    });
  }
}
