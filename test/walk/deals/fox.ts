import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import type { Trade } from "../Books";

export const fox: Trade = {
  deals: {
    "tickets from the fox for a video": () => [
      { "video 7": -1, ...Object.fromEntries(Config.FoxDateRewardConfig.map(({ itemId, count }) => [itemId, count])) },
    ],
  },
};
