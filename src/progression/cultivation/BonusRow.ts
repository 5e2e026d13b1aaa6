import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import { XiuXianUtils_Kelm as Rules } from "./XiuXianUtils_Kelm";

/** From here on the blade gets no better. */
const LAST = 299;

/** What the blade gives the hero of one attribute, now and at the next level. */
export class BonusRow extends Component {
  lbl_infoDesc!: Label;
  lbl_curr!: Label;
  jiantou!: Node;
  lbl_result!: Label;
  /** Where the value stands while another one stands beside it. */
  private side = 0;

  override onLoad(): void {
    this.side = this.lbl_curr.node.x;
  }

  show(index: number, lv: number): void {
    const { lbl_curr, lbl_result, jiantou } = this;
    const value = `+${Rules.getInfoValueByIndex(index, lv)}`;
    const isNew = lbl_curr.text !== "" && lbl_curr.text !== value;
    this.lbl_infoDesc.text = Rules.getInfoDescByIndex(index).replaceAll("　", "");
    lbl_curr.text = value;
    lbl_result.text = `+${Rules.getInfoValueByIndex(index, lv + 1)}`;
    jiantou.active = lbl_result.node.active = lv < LAST;
    lbl_curr.node.x = lv < LAST ? this.side : 0;
    if (isNew) this.leap(lbl_curr.node);
  }

  private leap(label: Node): void {
    stopTweens(label);
    tween(label).to(0.1, { scale: 1.35 }, "quadOut").to(0.3, { scale: 1 }, "backOut").start();
  }
}
