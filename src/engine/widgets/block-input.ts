import { Component } from "../core/component";
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type TouchEvent } from "../input/touch";

const stop = (event: TouchEvent): void => event.stop();

/** Keeps every touch on its node from what lies below and around it. */
export class BlockInput extends Component {
  override onEnable(): void {
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) this.node.on(type, stop, this);
  }

  override onDisable(): void {
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) this.node.off(type, stop, this);
  }
}
