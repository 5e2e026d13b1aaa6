import { StandOverUtil_Kelm } from "../../../src/battle/endurance/StandOverUtil_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { Trade } from "../Books";
import { giftOf } from "../giftOf";

export const endurance: Trade = {
  deals: {
    "a new day brings a ticket": (now, before) =>
      now.starndOver_lastResetTime > before.starndOver_lastResetTime ? [{ [Item.c_standOver]: 1 }] : [],
    "the horde has been stood": (now, before) => {
      const { ids, counts } = StandOverUtil_Kelm.getReward(before.standOver_curDifficulty);
      return [
        {
          [Item.c_standOver]: -1,
          ...giftOf(
            now,
            ids.map((id, i) => [id, counts[i]]),
          ),
        },
      ];
    },
    "points for a video": { "video 42": -1 },
    "other skills for a video": { "video 41": -1 },
  },
};
