import { Component, stopTweens, tween } from "#engine";

/** Slides to and fro, as a finger does that drags: the hint to do the same. */
export class Ani_SwayForever extends Component {
  /** Pixels to each side of where it stands. */
  way = 100;
  /** Seconds from one side to the other. */
  duration = 0.8;
  private middle = 0;

  override onLoad(): void {
    this.middle = this.node.x;
  }

  override onEnable(): void {
    const { node, way, duration, middle } = this;
    const sway = tween(node)
      .to(duration, { x: middle + way }, "quadInOut")
      .to(duration, { x: middle - way }, "quadInOut");
    tween(node).repeatForever(sway).start();
  }

  override onDisable(): void {
    stopTweens(this.node);
  }
}
