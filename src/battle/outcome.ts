import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";
import { mode } from "./modes/modes";

/** The battle whose end is written down. */
let known: object | null = null;

/** Writes into the player's record how the battle has ended, once: whoever has won may never see the result. */
export function recordOutcome(): void {
  if (known === Data.PlayerGamingInfo) return;
  known = Data.PlayerGamingInfo;
  mode().onResult(Data.isGameWin);
}
