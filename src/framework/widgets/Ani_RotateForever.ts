import { Component, stopTweens, tween } from "#engine";

/** Turns a decoration for ever. */
export class Ani_RotateForever extends Component {
  /** Degrees a second, counter-clockwise. */
  speed = 120;

  override onEnable(): void {
    tween(this.node)
      .repeatForever(tween(this.node).by(1, { angle: this.speed }))
      .start();
  }

  override onDisable(): void {
    stopTweens(this.node);
  }
}
