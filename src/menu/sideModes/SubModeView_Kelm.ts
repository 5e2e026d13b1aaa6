import { Component } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import type { ModeCard } from "./ModeCard";

/** The page of the side modes, for those who have fought enough in their chapter for today. */
export class SubModeView_Kelm extends Component {
  cards!: readonly ModeCard[];

  override onEnable(): void {
    Messages.onRefreshSubModeUI.heardBy(this, this.onUpdateUI);
    this.schedule(this.onUpdateUI, 1);
    this.onUpdateUI();
  }

  override onDisable(): void {
    this.unscheduleAll();
  }

  /** A new day begins while the player looks on, too. */
  private readonly onUpdateUI = (): void => {
    for (const card of this.cards) card.refresh();
  };
}
