import { Emitter } from "../core/emitter";

/** How much of the four edges of the screen is covered by notches and bars, in design pixels. */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/**
 * The screen in design pixels: 720 × 1280 fit on it, the rest is more to see. The origin is its centre.
 * Sends "resize" when its shape changes.
 */
class View extends Emitter {
  readonly designWidth = 720;
  readonly designHeight = 1280;
  /** Which design sizes must fit; with both, the whole design size is always to be seen. */
  fitWidth = true;
  fitHeight = true;
  width = this.designWidth;
  height = this.designHeight;
  /** Screen pixels a design pixel. */
  scale = 1;
  safe: Insets = { top: 0, bottom: 0, left: 0, right: 0 };
  private screen = { width: this.designWidth, height: this.designHeight, insets: this.safe };

  /** Takes the screen's size and insets in its own pixels; a page that is hidden may have no size, and keeps the last. */
  setScreen(width: number, height: number, insets: Insets = { top: 0, bottom: 0, left: 0, right: 0 }): void {
    if (width <= 0 || height <= 0) return;
    this.screen = { width, height, insets };
    this.fit();
  }

  setFit(width: boolean, height: boolean): void {
    this.fitWidth = width;
    this.fitHeight = height;
    this.fit();
  }

  private fit(): void {
    const { width, height, insets } = this.screen;
    const byWidth = width / this.designWidth;
    const byHeight = height / this.designHeight;
    const { fitWidth, fitHeight } = this;
    this.scale = fitWidth === fitHeight ? Math.min(byWidth, byHeight) : fitWidth ? byWidth : byHeight;
    this.width = width / this.scale;
    this.height = height / this.scale;
    this.safe = {
      top: insets.top / this.scale,
      bottom: insets.bottom / this.scale,
      left: insets.left / this.scale,
      right: insets.right / this.scale,
    };
    this.emit("resize");
  }
}

export const view = new View();
