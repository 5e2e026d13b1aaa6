import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import type { Trade } from "../Books";
import { giftOf } from "../giftOf";

export const goals: Trade = {
  accounts: { "goals reached": ({ beginnerQuestState }) => beginnerQuestState },
  deals: {
    "a new player's goal is paid": (now, { beginnerQuestState }) =>
      now.beginnerQuestState > beginnerQuestState
        ? [
            {
              "goals reached": 1,
              ...giftOf(now, Config.BeginnerQuestConfig[beginnerQuestState - 1]?.rewards ?? []),
            },
          ]
        : [],
  },
};
