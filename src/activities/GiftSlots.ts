import { Button, Component, type Node } from "#engine";
import type { RewardItem } from "../framework/items/RewardItem";
import { answerTaps } from "../framework/widgets/answerTaps";

/** Things that are taken together with one tap, and are ticked off then. */
export class GiftSlots extends Component {
  things!: readonly RewardItem[];
  /** One on each thing. */
  ticks!: readonly Node[];

  private take: () => void = () => {};

  override onLoad(): void {
    answerTaps(this.node, () => this.take(), this, "deliberate");
  }

  show(ids: readonly number[], counts: readonly number[], isTaken: boolean, take: () => void): void {
    this.things.forEach((thing, i) => {
      const id = ids[i];
      thing.node.active = id !== undefined;
      if (id !== undefined) thing.show(id, counts[i] ?? 1, false);
      thing.node.opacity = isTaken ? 120 : 255;
    });
    this.ticks.forEach((tick, i) => {
      tick.active = isTaken && i < ids.length;
    });
    this.take = take;
    const button = this.node.getComponent(Button);
    if (button) button.interactable = !isTaken;
  }
}
