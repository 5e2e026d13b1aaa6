import { Component, type Node, stopTweens, tween } from "#engine";

const RADIUS = 100;
/** How far the control points of a half circle stand off its chord. */
const BULGE = 133;

/** A finger that draws a figure of eight: the hint to drag in order to walk. */
export class Guide_TouchMove extends Component {
  m_finger!: Node;

  override onEnable(): void {
    const half = (right: 1 | -1, up: 1 | -1) =>
      tween(this.m_finger).pathBy(1, [
        { x: 0, y: up * BULGE },
        { x: right * RADIUS * 2, y: up * BULGE },
        { x: right * RADIUS * 2, y: 0 },
      ]);
    const eight = tween(this.m_finger).chain(half(1, 1), half(-1, -1), half(-1, 1), half(1, -1));
    tween(this.m_finger).repeatForever(eight).start();
  }

  override onDisable(): void {
    stopTweens(this.m_finger);
    this.m_finger.setPosition(0, 0);
  }
}
