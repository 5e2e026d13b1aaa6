import { type Node, stopTweens, tween } from "#engine";
import { counters } from "../items/counters";
import { BaseUIDialog_Kelm } from "./BaseUIDialog_Kelm";

/** Seconds in which its landscape appears, and what stands before that; both go faster than they came. */
const COMING = 0.13;
const GOING = 0.09;

/** A dialog that is a page of its own, with a landscape instead of the dark: it fades in and does not grow. */
export abstract class PageDia extends BaseUIDialog_Kelm {
  private uncover: (() => void) | null = null;

  override onEnable(): void {
    this.uncover = counters.cover();
    super.onEnable();
  }

  override onDisable(): void {
    this.showCounters();
    super.onDisable();
  }

  /** For one that leaves the counters of the menu in view. */
  protected showCounters(): void {
    this.uncover?.();
    this.uncover = null;
  }

  protected override onShow(): void {
    this.isHiding = false;
    for (const part of [this.bg, this.actNode]) part.opacity = 0;
    this.fadeBoth(this.bg, this.actNode, 255, COMING, () => this.onInitEvent());
  }

  override onHide(onHidden?: () => void): void {
    this.isHiding = true;
    this.unwire();
    this.node.emit("onHiding", this.bg);
    this.fadeBoth(this.actNode, this.bg, 0, GOING, () => {
      this.node.active = false;
      onHidden?.();
    });
  }

  /** One after the other: through a half of both the player would see everything at once. */
  private fadeBoth(first: Node, second: Node, opacity: number, seconds: number, then: () => void): void {
    for (const part of [first, second]) stopTweens(part);
    tween(first).to(seconds, { opacity }).start();
    tween(second).delay(seconds).to(seconds, { opacity }).call(then).start();
  }
}
