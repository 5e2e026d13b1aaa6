import { Button, Component, type Label, type Node } from "#engine";

export type StageState = "passed" | "next" | "later";

type Area = Pick<Node, "width" | "height" | "anchorY">;

/** A stage by the road: won, the next one, or still locked. */
export class StageButton extends Component {
  passed!: Node;
  next!: Node;
  later!: Node;
  /** On the button of the next one. */
  lbl_title!: Label;
  /** Where it can be tapped; the next one also on its title. */
  area!: Area;
  areaOfNext!: Area;
  /** Below the others, where no tip stands. */
  plate!: Node;
  lbl_number!: Label;
  unlockTip!: Node;
  lbl_tip!: Label;
  /** For those that cost something. */
  price: Label | null = null;

  show(stage: number, title: string, state: StageState, days: number): void {
    for (const look of ["passed", "next", "later"] as const) this[look].active = look === state;
    Object.assign(this.node, state === "next" ? this.areaOfNext : this.area);
    this.lbl_title.text = title;
    this.lbl_number.text = String(stage);
    const isWaiting = state === "later" && days > 0;
    this.unlockTip.active = isWaiting;
    this.lbl_tip.text = `${days}天后开启`;
    this.plate.active = state !== "next" && !isWaiting;
  }

  set isUsable(isUsable: boolean) {
    const button = this.node.getComponent(Button);
    if (button) button.interactable = isUsable;
  }
}
