import { Component } from "#engine";

/** An item of the pack at work on the hero, while a wave runs. */
export abstract class BaseBackpackItem_BP_Kelm extends Component {
  type = 201;
  lv = 1;
  /** Number under which it lies in the pack. */
  id = 0;

  onInit1(type: number, lv: number, id: number): void {
    this.type = type;
    this.lv = lv;
    this.id = id;
  }

  /** A card has changed what this item goes by. */
  onResetData(): void {}
}
