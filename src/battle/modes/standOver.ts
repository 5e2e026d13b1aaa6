import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { type Mode, ordinary } from "./Mode";

/** One wave that never ends; whoever still stands when the time is up has won. */
export const standOver: Mode = {
  ...ordinary,
  onKill: ({ exp }) => Data.onIncreaseExp(exp),
  isCountdown: true,
  hasDrops: false,
  hasGifts: false,
  hasTryOuts: false,
  isFilmed: false,
  hasResult: false,
};
