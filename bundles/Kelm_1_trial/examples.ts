import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { type Example, example } from "../../src/stage/example";
import { type BPGetCoinOrGridDia_Kelm, OfferKind } from "../../src/trial/packView/BPGetCoinOrGridDia_Kelm";

/** Somebody who has climbed a good way. */
const climber: Example = (player) => {
  player.isUnlockTrial = player.isGuideBackpack = true;
  player.curTrialLayer = 12;
  player.passTrialLayer = player.maxTrialLayer = 11;
  player.trialRewardRecord = [1, 2, 3, 4, 5, 6, 7, 8, 9];
  player.item_addCountById(Item.c_lingqi, 36_400);
  player.item_addCountById(Item.c_zhanling, 860);
  return [];
};

export default {
  Kelm_trial: climber,
  dia_getCoinOrGrid: example<BPGetCoinOrGridDia_Kelm>(() => [OfferKind.Coins, 0, () => {}]),
};
