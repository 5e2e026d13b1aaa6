import type { Node } from "#engine";
import { Panel } from "../framework/dialogs/Panel";

/** How the journey goes. */
export class WestSwimDia3_Kelm extends Panel {
  btn_back!: Node;

  protected override onInitEvent(): void {
    this.wire(this.btn_back, this.close);
  }
}
