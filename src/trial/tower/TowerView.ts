import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { TrialDia_Kelm } from "../TrialDia_Kelm";
import { TrialPage } from "../TrialPage";

/** The tower itself: where the player stands, what he can win, and the way in. */
export class TowerView extends TrialPage {
  enter(): void {
    Data.gamePauseState = 1;
    TrialDia_Kelm.ins.switchView("main");
  }
}
