import { Component, type Label, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { mode } from "../modes/modes";

/** Where nothing is to be gathered or learnt, the display counts who has fallen instead. */
export class Tally extends Component {
  /** What the hero gathers, and what he learns from it. */
  gains!: readonly Node[];
  board!: Node;
  lbl_kills!: Label;
  private kills = -1;

  override onEnable(): void {
    const { hasDrops } = mode();
    for (const node of this.gains) node.active = hasDrops;
    this.board.active = !hasDrops;
  }

  override update(): void {
    const { currKillEnemyCount: kills } = Data;
    if (!this.board.active || kills === this.kills) return;
    this.kills = kills;
    this.lbl_kills.text = String(kills);
  }
}
