import { Component, type Label } from "#engine";
import type { Delegate } from "../../framework/messages/Delegate";
import { countTo } from "./countTo";

/** Shows how much of something the player has to spend. */
export abstract class CurrencyBar extends Component {
  lbl_count!: Label;
  /** Brings each new count. */
  protected abstract readonly message: Delegate<[count: number]>;

  override onLoad(): void {
    this.message.addDelegate(this.onRefresh, this);
  }

  override onDestroy(): void {
    this.message.removeDelegate(this.onRefresh, this);
  }

  private onRefresh(count: number): void {
    countTo(this.lbl_count, count);
  }
}
