import { Function_unlockConfig } from "../../data/Config_Kelm";
import type { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { isUnlocked } from "../../home/FunctionUnlockManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** For every feature that has opened. */
export const LEAVES = 50;

/** Features that the game has and whose reward the player has not taken, in the order in which they open. */
export function previews(): Feature[] {
  const { FunctionPreviewReward: taken } = LocalDataManager_Kelm.getInstance().playerData;
  return [...Function_unlockConfig.values()].flat().filter((feature) => !taken.includes(feature));
}

/** The reward of a feature waits for the player. */
export const isRewardWaiting = (): boolean => previews().some(isUnlocked);
