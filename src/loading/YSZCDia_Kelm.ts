import type { Label, Node } from "#engine";
import { BaseUIDialog_Kelm } from "../framework/dialogs/BaseUIDialog_Kelm";
import { fillPolicy } from "./privacyPolicy";

/** The privacy policy, to be read at any time. */
export class YSZCDia_Kelm extends BaseUIDialog_Kelm {
  lbl_yszcDesc!: Label;
  btn_close!: Node;

  onInit(): void {
    this.lbl_yszcDesc.text = fillPolicy(this.lbl_yszcDesc.text);
  }

  protected onInitEvent(): void {
    this.wire(this.btn_close, this.close);
  }
}
