import { Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";

/** Takes a card at every level-up when nobody sits in front of them. */
export class Learner extends Component {
  /** The higher, the sooner a card is taken. */
  wish: (card: number) => number = () => 0;

  override onEnable(): void {
    this.scheduleOnce(() => {
      const [card = -1] = Pack.getThreeSkill().sort((a, b) => this.wish(b) - this.wish(a));
      Pack.onSelectSkill(Data.PlayerNode, card, { x: 0, y: 0 });
      this.node.active = false;
      Data.gamePauseState -= 1;
      Data.onPlayerLevelUpEnd();
    });
  }
}
