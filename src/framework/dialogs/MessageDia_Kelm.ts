import type { Label, Node, ScrollView } from "#engine";
import { BaseUIDialog_Kelm } from "./BaseUIDialog_Kelm";

/** Explains something in a box that is as high as its text, up to a limit; longer texts scroll. */
export class MessageDia_Kelm extends BaseUIDialog_Kelm {
  lbl_title!: Label;
  lbl_message!: Label;
  scrollView!: ScrollView;
  btn_close!: Node;
  lbl_closeBtnDesc!: Label;
  /** As high as the prefab shows it. */
  private scMaxHeight = 260;

  override onLoad(): void {
    super.onLoad();
    this.scMaxHeight = this.scrollView.node.height;
  }

  onInit(_host: Node, message: string, title = "提示", button = "关闭", align: Label["align"] = "center"): void {
    this.lbl_message.text = message.trimEnd();
    this.lbl_message.align = align;
    this.lbl_title.text = title;
    this.lbl_closeBtnDesc.text = button;
    this.scrollView.node.height = Math.min(this.lbl_message.node.height, this.scMaxHeight);
    this.scrollView.scrollToTop();
  }

  protected onInitEvent(): void {
    this.wire(this.btn_close, this.close);
  }
}
