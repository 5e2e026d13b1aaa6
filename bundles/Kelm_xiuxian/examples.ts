import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { XiuXianDia_Kelm } from "../../src/progression/cultivation/XiuXianDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_XiuXian: example<XiuXianDia_Kelm>((player) => {
    player.item_addCountById(Item.c_lingqi, 25_800);
    player.xiuXianData = [53, 21_360, 3, 0, 0];
    return [true];
  }),
};
