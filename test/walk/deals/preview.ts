import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { Trade } from "../Books";

export const preview: Trade = {
  accounts: { "features seen": ({ FunctionPreviewReward }) => FunctionPreviewReward.length },
  deals: { "a feature that has opened": { "features seen": 1, [Item.c_zijinye]: 50 } },
};
