import { Node } from "#engine";
import { ItemType_Kelm as Item, MainUIViewId_Kelm as View } from "../../src/data/Enums_Kelm";
import type { SelectChapterDia_Kelm } from "../../src/menu/chapters/SelectChapterDia_Kelm";
import type { GuideDia_Kelm } from "../../src/menu/GuideDia_Kelm";
import type { ItemDetailInfoDia_Kelm } from "../../src/menu/rewards/ItemDetailInfoDia_Kelm";
import type { BeginnerQuestDia_Kelm } from "../../src/rewards/beginner/BeginnerQuestDia_Kelm";
import type { LimitedDebrisDia_Kelm } from "../../src/rewards/limitedGifts/LimitedDebrisDia_Kelm";
import { example } from "../../src/stage/example";

/** Something to point at, where the menu has its largest button. */
function button(): Node {
  const node = new Node("button");
  node.width = 400;
  node.height = 120;
  node.y = -410;
  return node;
}

export default {
  dia_beginnerQuest: example<BeginnerQuestDia_Kelm>(() => [
    "累计开箱子50个",
    "（12/50）",
    [View.Role],
    [{ itemId: Item.c_coin, count: 2000 }],
  ]),
  dia_guide: example<GuideDia_Kelm>(() => [[button()]]),
  dia_itemDetailInfo: example<ItemDetailInfoDia_Kelm>(() => [
    new Node("item"),
    { id: Item.c_boxKey, name: "钥匙", desc: "可以打开宝箱的钥匙", quality: 3 },
  ]),
  dia_limitedDebris: example<LimitedDebrisDia_Kelm>((player) => {
    player.timeLimitedGiftRewardData = [
      [
        [Date.now(), 3492, 2],
        [15209, Item.c_coin],
        [20, 2500],
      ],
      [
        [Date.now(), 3000, 1],
        [Item.c_coin, Item.c_zijinye],
        [4000, 200],
      ],
    ];
    return [];
  }),
  dia_selectChapter: example<SelectChapterDia_Kelm>(() => [0, 0]),
};
