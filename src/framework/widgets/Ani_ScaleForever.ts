import { Component, stopTweens, tween } from "#engine";

/** Seconds from small to large, whatever the way back takes. */
const GROWING = 0.6;

/** Lets a button or a decoration breathe. */
export class Ani_ScaleForever extends Component {
  minScale = 0.9;
  maxScale = 1.1;
  /** Seconds from large to small. */
  duration = 0.6;
  private atRest = 1;

  override onLoad(): void {
    this.atRest = this.node.scale;
    this.node.on("changeScaleAni", this.onChange, this);
  }

  override onEnable(): void {
    const { node, atRest } = this;
    const breath = tween(node)
      .to(this.duration, { scale: atRest * this.minScale })
      .to(GROWING, { scale: atRest * this.maxScale });
    tween(node).repeatForever(breath).start();
  }

  override onDisable(): void {
    stopTweens(this.node);
  }

  private onChange(isStopped: boolean): void {
    if (!isStopped) {
      this.onEnable();
      return;
    }
    stopTweens(this.node);
    this.node.scale = this.atRest;
  }
}
