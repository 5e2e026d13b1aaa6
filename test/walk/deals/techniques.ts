import { SkillConfigMap } from "../../../src/data/Config_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import { fragmentOf } from "../../../src/progression/techniques/training";
import type { Change, Deal, Trade } from "../Books";

const levelOf = ({ gongfa_idArr, gongfa_lvArr }: PlayerData_Kelm, id: number): number =>
  gongfa_lvArr[gongfa_idArr.indexOf(id)] ?? -1;

const fragmentsFor = (id: number, lv: number): Change => ({
  [fragmentOf(id)]: -globalThis.gongFaUtils_Kelm.getUpgradeNeedFragmentCountByLv(id, lv),
});

/** A step up for each technique that has made one, with its price; −1 is the level of one that is new. */
const step =
  (price: (id: number, lv: number) => Change | null): Deal =>
  (now, before) =>
    now.gongfa_idArr.flatMap((id) => {
      const lv = levelOf(before, id);
      const change = levelOf(now, id) > lv && price(id, lv);
      return change ? [{ "levels of techniques": 1, ...change }] : [];
    });

const isLearnedOnTheWay = (id: number): boolean => (SkillConfigMap.get(id)?.unlockChapter?.[0] ?? 0) > 0;

export const techniques: Trade = {
  accounts: {
    "levels of techniques": ({ gongfa_lvArr }) => gongfa_lvArr.reduce((sum, lv) => sum + lv + 1, 0),
    "sealed techniques": ({ gongfa_sealArr }) => gongfa_sealArr.length,
  },
  deals: {
    "a technique is learned on the way": step((id, lv) => (lv < 0 && isLearnedOnTheWay(id) ? {} : null)),
    "a technique is learned for fragments": step((id, lv) => (lv < 0 ? fragmentsFor(id, lv) : null)),
    "a technique is learned for a video": step((_, lv) => (lv < 0 ? { "video 29": -1 } : null)),
    "a technique is learned in battle": step((_, lv) => (lv < 0 ? { "video 4": -1 } : null)),
    "a technique is trained": step((id, lv) => {
      const coins = globalThis.gongFaUtils_Kelm.GongFaUpgradeCostCoinConfig[lv] ?? 0;
      return lv < 0 ? null : { ...fragmentsFor(id, lv), [Item.c_coin]: -coins };
    }),
    "a technique is sealed for a video": { "video 8": -1, "sealed techniques": 1 },
    "a seal is broken": { "sealed techniques": -1 },
  },
};
