import { Component } from "#engine";
import { isDialogComing } from "./loadDialog";

/** Seconds after which a tap seems lost, and in which the sign then comes. */
const PATIENCE = 0.4;
const FADE_IN = 0.2;
/** Degrees a second. */
const TURN = 200;

/** Turns while a dialog is long in coming, so that nobody wonders why nothing else can be tapped. */
export class ComingSign extends Component {
  private seconds = 0;

  override onEnable(): void {
    this.update(0);
  }

  override update(dt: number): void {
    this.seconds = isDialogComing() ? this.seconds + dt : 0;
    this.node.angle = -TURN * this.seconds;
    this.node.opacity = 255 * Math.min(1, Math.max(0, (this.seconds - PATIENCE) / FADE_IN));
  }
}
