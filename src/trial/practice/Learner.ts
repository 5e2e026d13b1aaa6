import { Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";

/** Takes a card at every level-up when nobody sits in front of them. */
export class Learner extends Component {
  /** Which of the three; the first one unless somebody knows better. */
  choose = (cards: readonly number[]): number => cards[0] ?? -1;

  override onEnable(): void {
    this.scheduleOnce(() => {
      Pack.onSelectSkill(Data.PlayerNode, this.choose(Pack.getThreeSkill()), { x: 0, y: 0 });
      this.node.active = false;
      Data.gamePauseState -= 1;
      Data.onPlayerLevelUpEnd();
    });
  }
}
