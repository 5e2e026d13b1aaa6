import { Component, TOUCH_END, TOUCH_START, type TouchEvent } from "#engine";

/** Lies over the screen and counts touches, which go on to what lies below. */
export class TouchNodeUI extends Component {
  touchTime = 0;
  triggerEventTimeConfig = 10;
  callback: (() => void) | null = null;

  override onLoad(): void {
    this.node.on(TOUCH_START, (event: TouchEvent) => event.passOn(), this);
    this.node.on(TOUCH_END, this.onTouch, this);
    globalThis.ADS_CheckTouchTime_OnInit = (every, callback) => {
      this.touchTime = 0;
      this.triggerEventTimeConfig = every;
      this.callback = callback;
      this.node.active = true;
    };
    globalThis.ADS_CheckTouchTime_OnStop = () => {
      this.callback = null;
      this.node.active = false;
    };
    this.node.active = false;
  }

  private onTouch(): void {
    this.touchTime++;
    if (this.touchTime % this.triggerEventTimeConfig === 0) this.callback?.();
  }
}
