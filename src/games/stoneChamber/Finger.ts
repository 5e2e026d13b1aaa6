import { Component, stopTweens, tween, type Vec2 } from "#engine";

/** Drags one gem onto another, again and again, to show that it can be done. */
export class Finger extends Component {
  show(from: Vec2, to: Vec2): void {
    const { node } = this;
    node.active = true;
    const drag = tween(node)
      .call(() => Object.assign(node, { x: from.x, y: from.y, opacity: 0 }))
      .to(0.2, { opacity: 255 })
      .to(0.5, to, "sineInOut")
      .delay(0.15)
      .to(0.2, { opacity: 0 })
      .delay(0.4);
    tween(node).repeatForever(drag).start();
  }

  hide(): void {
    stopTweens(this.node);
    this.node.active = false;
  }
}
