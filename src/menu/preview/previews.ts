import { Function_unlockConfig } from "../../data/Config_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { isUnlocked } from "../unlocks/FunctionUnlockManager_Kelm";
import { upcomingButtons } from "../upcoming";

/** For every feature that has opened. */
export const LEAVES = 50;

const isBuilt = (feature: Feature): boolean =>
  feature !== Feature.Function_timeLimitedActivity_shediao || !upcomingButtons.has(Dot.Btn_timeLimitedActivity);

/** Features that the game has and whose reward the player has not taken, in the order in which they open. */
export function previews(): Feature[] {
  const { FunctionPreviewReward: taken } = LocalDataManager_Kelm.getInstance().playerData;
  return [...Function_unlockConfig.values()].flat().filter((feature) => isBuilt(feature) && !taken.includes(feature));
}

/** The reward of a feature waits for the player. */
export const isRewardWaiting = (): boolean => previews().some(isUnlocked);
