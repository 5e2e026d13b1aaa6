import { Component, type Label, type Node, type Sprite } from "#engine";
import type { BoxReward } from "../../data/BattleRules";
import { type CardKind, cardKindOf, showIcon } from "./skillLook";

const DISCS: Record<CardKind, number> = { passive: 0x5aa88c, weapon: 0x4f8fc4, drop: 0x8f63b8, super: 0xe0913a };

/** A place on the wheel of a chest. */
export class WheelSlot extends Component {
  disc!: Node;
  icon!: Sprite;
  lbl_count!: Label;

  show({ rewardId, rewardCount }: BoxReward): void {
    const kind = cardKindOf(rewardId);
    this.disc.color = DISCS[kind];
    this.lbl_count.text = kind === "drop" ? String(rewardCount) : "";
    void showIcon(this.icon, rewardId);
  }
}
