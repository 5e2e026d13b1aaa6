import { Component, type Label, type Node } from "#engine";
import { MorePlayDataMap } from "../../data/MorePlayDataMap";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { entries } from "./booths";

/** A booth of the fair, with a game of its own. */
export class Booth extends Component {
  /** Key of its game in the catalogue. */
  game = "";
  /** How many levels were won. */
  progress!: Node;
  lbl_progress!: Label;
  /** Both are seen on a game that is still to come. */
  coming!: Node;
  shade!: Node;
  play!: Node;

  refresh(): void {
    const { stageNumber = 0 } = MorePlayDataMap.get(this.game) ?? {};
    const isOpen = this.game in entries;
    const won = LocalDataManager_Kelm.getInstance().getMorePlayProgress(this.game) ?? 0;
    this.progress.active = isOpen && stageNumber > 1;
    this.lbl_progress.text = `${Math.min(won, stageNumber)}/${stageNumber}`;
    this.coming.active = this.shade.active = !isOpen;
    this.play.active = isOpen;
  }
}
