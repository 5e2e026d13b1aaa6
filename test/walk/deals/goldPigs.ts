import { getCurDifficultySweepReward } from "../../../src/battle/goldPigs/GoldPigData_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { Trade } from "../Books";
import { LOOT } from "./battles";

export const goldPigs: Trade = {
  accounts: { "hunts paid ahead": ({ huntTicket }) => huntTicket },
  deals: {
    "a new day brings a ticket for the pigs": (now, before) =>
      now.goldPig_lastResetTime > before.goldPig_lastResetTime ? [{ [Item.c_goldPig]: 1 }] : [],
    "a hunt is paid": { [Item.c_goldPig]: -1, "hunts paid ahead": 1 },
    "a hunt is over": { battle: -1, "hunts paid ahead": -1, [Item.c_coin]: LOOT.coins, [Item.c_boxKey]: LOOT.keys },
    "a hunt is called off": { [Item.c_goldPig]: 1, "hunts paid ahead": -1 },
    "coins without a hunt": (_now, before) => [
      { [Item.c_goldPig]: -1, [Item.c_coin]: getCurDifficultySweepReward(before.goldPig_curDifficulty) },
    ],
  },
};
