import type { Node, TouchEvent } from "#engine";
import { BaseUI } from "./BaseUI";
import { GameConfig } from "./GameConfig";
import { leaveGame } from "./GameUI";
import { UIMag } from "./UIMag";
import { UIType } from "./UIType";

/** Asks whether the player really wants to leave. */
export class ExitUI extends BaseUI {
  btn_yes!: Node;
  btn_no!: Node;

  protected override onOnLoad(): void {
    this.addBtnEvent(this.btn_yes);
    this.addBtnEvent(this.btn_no);
  }

  protected override onOnClickBtn({ currentTarget }: TouchEvent): void {
    if (currentTarget === this.btn_yes) {
      UIMag.ins?.HideUI(UIType.ExitUI, false);
      leaveGame();
    } else {
      UIMag.ins?.HideUI(UIType.ExitUI, true, () => {
        GameConfig.isGamePause = false;
      });
    }
  }
}
