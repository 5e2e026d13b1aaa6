import { Component, type Label } from "#engine";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

/** Inks of what costs too much, where prices are dark, and where they are bright. */
const TOO_DEAR = { onPaper: 0xc8392a, onLacquer: 0xff6c6c };

/** Turns a price red as long as the player has too little for it. */
export class Price extends Component {
  item = 0;
  count = 0;
  private ink = 0;

  override onLoad(): void {
    this.ink = this.node.color;
  }

  override update(): void {
    const { ink, item, count } = this;
    const canPay = LocalDataManager_Kelm.getInstance().playerData.item_checkCountById(item, count);
    this.node.color = canPay ? ink : ink > 0x800000 ? TOO_DEAR.onLacquer : TOO_DEAR.onPaper;
  }
}

/** Writes a price that may change; one that doesn't has its `Price` in the prefab. */
export function showPrice(label: Label, item: number, count: number): void {
  const { node } = label;
  label.text = String(count);
  Object.assign(node.getComponent(Price) ?? node.addComponent(Price), { item, count });
}
