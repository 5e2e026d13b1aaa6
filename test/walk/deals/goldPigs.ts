import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { Trade } from "../Books";

export const goldPigs: Trade = {
  deals: {
    "a new day brings a ticket for the pigs": (now, before) =>
      now.goldPig_lastResetTime > before.goldPig_lastResetTime ? [{ [Item.c_goldPig]: 1 }] : [],
  },
};
