import type { Node } from "#engine";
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

  protected override onInitEvent(): void {
    this.wire(this.btn_yes, () => this.onHide(this.onYes), "deliberate");
    this.wire(this.btn_no, this.close, "deliberate");
  }
}
