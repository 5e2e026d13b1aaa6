import type { GoldPig_StartUI_Kelm } from "../../src/battle/goldPigs/GoldPig_StartUI_Kelm";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_goldPigStart: example<GoldPig_StartUI_Kelm>((player) => {
    player.item_addCountById(Item.c_goldPig, 3);
    player.goldPig_curMaxDifficulty = 6;
    player.goldPig_curDifficulty = 5;
    return [];
  }),
};
