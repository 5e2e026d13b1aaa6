import { Component, isSeen, TOUCH_END, type TouchEvent } from "#engine";
import "../inputLock";

/** A button that acts when it is let go, as long as the game takes input and the player sees it. */
export abstract class BaseSingleBtn_Kelm extends Component {
  /** It ignores a second tap that was meant for something else, like the deliberate ones of `answerTaps`. */
  protected readonly isDeliberate: boolean = false;

  protected abstract onTouchEvent(): void;

  override onEnable(): void {
    this.node.on(TOUCH_END, this.onTouchEnd, this);
  }

  override onDisable(): void {
    this.node.off(TOUCH_END, this.onTouchEnd, this);
  }

  private onTouchEnd({ touch }: TouchEvent): void {
    if (globalThis.isCanCtrl && isSeen(this.node) && !(touch.isStray && this.isDeliberate)) this.onTouchEvent();
  }
}
