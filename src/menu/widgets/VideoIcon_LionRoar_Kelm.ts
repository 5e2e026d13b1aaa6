import { Component, stopTweens, tween } from "#engine";

/** One way to the right and up, in so many seconds; negative leads back. */
const SHAKES = [
  [0.075, 2],
  [0.1, -4],
  [0.075, 2],
  [0.075, 2],
  [0.1, -4],
  [0.075, 2],
] as const;

/** Lets the sign of a video appear and shiver now and then. */
export class VideoIcon_LionRoar_Kelm extends Component {
  delayShow = 0.25;
  private x = 0;
  private y = 0;

  override onLoad(): void {
    this.x = this.node.x;
    this.y = this.node.y;
  }

  override onEnable(): void {
    this.reset();
    const { node } = this;
    const round = tween(node).to(0.2, { opacity: 255 }).delay(0.1);
    for (const [seconds, way] of SHAKES) round.by(seconds, { x: way, y: way });
    round.to(1, { opacity: 0 }).delay(3);
    tween(node).delay(this.delayShow).repeatForever(round).start();
  }

  override onDisable(): void {
    this.reset();
  }

  private reset(): void {
    stopTweens(this.node);
    this.node.opacity = 0;
    this.node.setPosition(this.x, this.y);
  }
}
