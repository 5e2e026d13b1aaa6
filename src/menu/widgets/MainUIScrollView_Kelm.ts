import { Component, type Node, SCROLL_BEGIN, SCROLL_END, type ScrollView } from "#engine";
import { holdInput, releaseInput } from "../../framework/inputLock";

/** A list on a page of the menu. It scrolls only while its page stands still, and while it scrolls no page turns. */
export class MainUIScrollView_Kelm extends Component {
  sc!: ScrollView;
  /** The page. */
  targetNode!: Node;

  override onLoad(): void {
    this.sc.inertia = false;
    this.sc.elastic = false;
    this.sc.node.on(SCROLL_BEGIN, () => holdInput(this), this);
    this.sc.node.on(SCROLL_END, () => releaseInput(this), this);
  }

  override update(): void {
    if (!this.sc.isScrolling) this.sc.enabled = this.targetNode.x === 0 && globalThis.isCanCtrl;
  }
}
