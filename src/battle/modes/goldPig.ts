import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { drawAnyCards } from "../hero/cards";
import { type Mode, ordinary } from "./Mode";

/** From this id on they are big. */
const BIG_PIGS = 40020;

/** A hunt for golden pigs, against the clock. */
export const goldPig: Mode = {
  ...ordinary,
  specialWeapon: () => null,
  cards: () => drawAnyCards(),
  /** The big ones count for themselves. */
  onKill({ id }) {
    if (id < BIG_PIGS) return;
    console.log("消灭了一只大金猪");
    Data.currKillBossCount++;
    Messages.onKillOneBigPig.executeDelegates();
  },
  isCountdown: true,
  dropLimit: Number.POSITIVE_INFINITY,
  hasHelpInPots: false,
  resultLevel: () => LocalDataManager_Kelm.getInstance().playerData.goldPig_curDifficulty,
};
