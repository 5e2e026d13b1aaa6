import type { Node, TouchEvent } from "#engine";
import { Panel } from "./Panel";

/** Asks the player whether he means it; a tap beside it is a no. */
export class Question extends Panel {
  btn_yes!: Node;
  btn_no!: Node;
  private onYes: () => void = () => {};

  ask(onYes: () => void): void {
    this.onYes = onYes;
    this.open();
  }

  /** A second tap on what has brought the question is no answer to it. */
  override onTouchEmptyClose(event?: TouchEvent): void {
    if (!event?.touch.isStray) super.onTouchEmptyClose();
  }

  protected override onInitEvent(): void {
    this.wire(this.btn_yes, () => this.onHide(this.onYes), "deliberate");
    this.wire(this.btn_no, this.close, "deliberate");
  }
}
