import { stopTweens, tween } from "#engine";
import { counters } from "../items/counters";
import { BaseUIDialog_Kelm } from "./BaseUIDialog_Kelm";

/** Seconds in which it appears, and goes. */
const COMING = 0.2;
const GOING = 0.15;

/** A dialog that is a page of its own, with a landscape instead of the dark: it fades in and does not grow. */
export abstract class PageDia extends BaseUIDialog_Kelm {
  private uncover: (() => void) | null = null;

  override onEnable(): void {
    this.uncover = counters.cover();
    super.onEnable();
  }

  override onDisable(): void {
    this.uncover?.();
    super.onDisable();
  }

  protected override onShow(): void {
    this.isHiding = false;
    this.fadeTo(255, COMING, () => this.onInitEvent());
  }

  override onHide(onHidden?: () => void): void {
    this.isHiding = true;
    this.onRemoveEvent();
    this.node.emit("onHiding", this.bg);
    this.fadeTo(0, GOING, () => {
      this.node.active = false;
      onHidden?.();
    });
  }

  private fadeTo(opacity: number, seconds: number, then: () => void): void {
    const { node } = this;
    stopTweens(node);
    node.opacity = 255 - opacity;
    tween(node).to(seconds, { opacity }).call(then).start();
  }
}
