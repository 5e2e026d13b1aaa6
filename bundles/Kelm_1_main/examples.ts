import { Node } from "#engine";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { SelectChapterDia_Kelm } from "../../src/menu/chapters/SelectChapterDia_Kelm";
import type { ItemDetailInfoDia_Kelm } from "../../src/menu/rewards/ItemDetailInfoDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_itemDetailInfo: example<ItemDetailInfoDia_Kelm>(() => [
    new Node("item"),
    { id: Item.c_boxKey, name: "钥匙", desc: "可以打开宝箱的钥匙", quality: 3 },
  ]),
  dia_selectChapter: example<SelectChapterDia_Kelm>(() => [0, 0]),
};
