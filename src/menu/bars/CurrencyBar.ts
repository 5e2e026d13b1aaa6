import { Component, type Label } from "#engine";
import type { ItemType_Kelm } from "../../data/Enums_Kelm";
import type { Delegate } from "../../framework/messages/Delegate";
import { counters } from "./counters";
import { countTo } from "./countTo";

/** Shows how much of something the player has to spend. */
export abstract class CurrencyBar extends Component {
  lbl_count!: Label;
  protected abstract readonly item: ItemType_Kelm;
  /** Brings each new count. */
  protected abstract readonly message: Delegate<[count: number]>;

  override onLoad(): void {
    this.message.addDelegate(this.onRefresh, this);
  }

  override onEnable(): void {
    counters.set(this.item, this.node);
  }

  override onDisable(): void {
    counters.delete(this.item);
  }

  override onDestroy(): void {
    this.message.removeDelegate(this.onRefresh, this);
  }

  private onRefresh(count: number): void {
    countTo(this.lbl_count, count);
  }
}
