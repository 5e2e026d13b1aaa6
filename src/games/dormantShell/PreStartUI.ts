import type { Node } from "#engine";
import { BaseUI } from "./BaseUI";
import { UIMag } from "./UIMag";
import { UIType } from "./UIType";

/** The first panel, with nothing but a button. */
export class PreStartUI extends BaseUI {
  startbtn!: Node;

  protected override onOnLoad(): void {
    this.addBtnEvent(this.startbtn);
  }

  protected override onOnClickBtn(): void {
    UIMag.ins?.HideUI(UIType.PreStartUI, false);
    UIMag.ins?.ShowUI(UIType.StartUI);
  }
}
