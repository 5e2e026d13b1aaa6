import type { ExploreDia_Kelm } from "../../src/rewards/explore/ExploreDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_explore: example<ExploreDia_Kelm>((player) => {
    player.isUnlockExplore = true;
    player.isUnlockXiuShen = true;
    player.lastExploreTime = Date.now() - 12_300_000;
    return [];
  }),
};
