import { Component } from "../core/component";
import type { Sprite } from "../draw/sprite";

/** Shows a share from 0 to 1: a filled picture by its filling, any other by its width. */
export class ProgressBar extends Component {
  bar!: Sprite;
  /** Width of the full bar; taken from the picture if not given. */
  fullWidth = 0;
  private share = 0;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.max(0, Math.min(1, value));
    if (this.isRunning) this.show();
  }

  override onEnable(): void {
    this.fullWidth ||= this.bar.node.width;
    this.show();
  }

  private show(): void {
    if (this.bar.type === "filled") this.bar.fillRange = this.share;
    else this.bar.node.width = this.fullWidth * this.share;
  }
}
