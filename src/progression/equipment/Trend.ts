import { Component, type Sprite, stopTweens, tween } from "#engine";

/** How far the arrow bobs. */
const WAY = 5;

/** An arrow that says whether something is better or worse than what is worn. */
export class Trend extends Component {
  picture!: Sprite;

  /** Nothing is seen where nothing changes. */
  show(change: number): void {
    const { node } = this.picture;
    stopTweens(node);
    this.picture.frame = change > 0 ? "ui/better" : "ui/worse";
    node.opacity = change === 0 ? 0 : 255;
    if (change === 0) return;
    const [from, to] = change > 0 ? [-WAY, 0] : [0, -WAY];
    node.y = from;
    tween(node)
      .repeatForever(tween(node).to(0.2, { y: to }).to(0.2, { y: from }))
      .start();
  }
}
