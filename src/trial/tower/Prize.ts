import { Component, type Label, type Sprite } from "#engine";
import type { ItemCount } from "../../data/sheetRows";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { iconNameOf } from "../../framework/items/RewardItem";

/** A thing that can be won, and how much of it. */
export class Prize extends Component {
  icon!: Sprite;
  count!: Label;

  show(prize?: ItemCount): void {
    this.node.active = prize !== undefined;
    if (!prize) return;
    AssetLoader_Kelm.setItemIcon(this.icon, iconNameOf(prize.itemId));
    this.count.text = String(prize.count);
  }
}
