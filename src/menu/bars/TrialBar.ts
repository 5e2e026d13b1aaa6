import { Component, type Label } from "#engine";
import type { ItemType_Kelm } from "../../data/Enums_Kelm";
import type { Delegate } from "../../framework/messages/Delegate";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { countTo } from "./countTo";

/** Shows how much the player has of something that the trial brings. */
export abstract class TrialBar extends Component {
  label!: Label;
  protected abstract readonly item: ItemType_Kelm;
  /** Brings each new count. */
  protected abstract readonly message: Delegate<[count: number]>;

  override onEnable(): void {
    this.label.text = String(Math.floor(LocalDataManager_Kelm.getInstance().playerData.item_getCountById(this.item)));
    this.message.addDelegate(this.onRefresh, this);
  }

  override onDisable(): void {
    this.message.removeDelegate(this.onRefresh, this);
  }

  private onRefresh(count: number): void {
    countTo(this.label, count);
  }
}
