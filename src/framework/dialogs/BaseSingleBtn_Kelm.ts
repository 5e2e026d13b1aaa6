import { Component, TOUCH_END } from "#engine";

/** A button that acts when it is let go, as long as the game takes input. */
export abstract class BaseSingleBtn_Kelm extends Component {
  protected abstract onTouchEvent(): void;

  override onEnable(): void {
    this.node.on(TOUCH_END, this.onTouchEnd, this);
  }

  override onDisable(): void {
    this.node.off(TOUCH_END, this.onTouchEnd, this);
  }

  private onTouchEnd(): void {
    if (globalThis.isCanCtrl) this.onTouchEvent();
  }
}
