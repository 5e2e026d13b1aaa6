import { Function_unlockConfig } from "../../data/Config_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { isUnlocked } from "../unlocks/FunctionUnlockManager_Kelm";
import { upcomingButtons } from "../upcoming";

/** For every feature that has opened. */
export const LEAVES = 50;

/** Where features are found that may still have to be built; the fox brings tickets. */
const homes: ReadonlyMap<Feature, Dot> = new Map([
  [Feature.Function_standOver, Dot.Btn_StandOver],
  [Feature.Function_foxDate, Dot.Btn_StandOver],
  [Feature.Function_trial_bp, Dot.Btn_Tower],
  [Feature.Function_goldPig, Dot.Btn_Pig],
  [Feature.Function_westSwim, Dot.Btn_WestSwim],
  [Feature.Function_timeLimitedActivity_shediao, Dot.Btn_timeLimitedActivity],
]);
const isBuilt = (feature: Feature): boolean => {
  const home = homes.get(feature);
  return home === undefined || !upcomingButtons.has(home);
};

/** Features that the game has and whose reward the player has not taken, in the order in which they open. */
export function previews(): Feature[] {
  const { FunctionPreviewReward: taken } = LocalDataManager_Kelm.getInstance().playerData;
  return [...Function_unlockConfig.values()].flat().filter((feature) => isBuilt(feature) && !taken.includes(feature));
}

/** The reward of a feature waits for the player. */
export const isRewardWaiting = (): boolean => previews().some(isUnlocked);
