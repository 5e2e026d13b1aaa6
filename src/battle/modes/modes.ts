import { type BattleMode, GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { activity } from "./activity";
import { chapters } from "./chapters";
import { goldPig } from "./goldPig";
import { type Mode, ordinary } from "./Mode";
import { standOver } from "./standOver";
import { trial } from "./trial";
import { westSwim } from "./westSwim";

const modes: Readonly<Record<BattleMode, Mode>> = { chapters, trial, standOver, goldPig, westSwim, activity };

/** Answers for the battle that is being fought. */
export const mode = (): Mode => (Data.mode ? modes[Data.mode] : ordinary);
