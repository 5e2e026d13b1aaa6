import { Function_unlockConfig } from "../../data/Config_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { RedPointDesc_Kelm as Dot, MainUIViewId_Kelm as View } from "../../data/Enums_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { isUnlocked } from "../unlocks/FunctionUnlockManager_Kelm";
import { upcomingButtons, upcomingPages } from "../upcoming";

/** The page or the button of features that may still have to be built. */
const homes: ReadonlyMap<Feature, View | Dot> = new Map<Feature, View | Dot>([
  [Feature.Function_standOver, View.SubMode],
  [Feature.Function_foxDate, View.SubMode],
  [Feature.Function_trial_bp, View.SubMode],
  [Feature.Function_goldPig, View.SubMode],
  [Feature.Function_westSwim, Dot.Btn_WestSwim],
  [Feature.Function_timeLimitedActivity_shediao, Dot.Btn_timeLimitedActivity],
]);
const upcoming: ReadonlySet<View | Dot | undefined> = new Set([...upcomingPages, ...upcomingButtons]);

/** Features that the game has and whose reward the player has not taken, in the order in which they open. */
export function previews(): Feature[] {
  const { FunctionPreviewReward: taken } = LocalDataManager_Kelm.getInstance().playerData;
  return [...Function_unlockConfig.values()]
    .flat()
    .filter((feature) => !upcoming.has(homes.get(feature)) && !taken.includes(feature));
}

/** The reward of a feature waits for the player. */
export const isRewardWaiting = (): boolean => previews().some(isUnlocked);
