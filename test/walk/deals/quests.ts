import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import { Config_Quests_Kelm as Chests } from "../../../src/rewards/quests/Config_Quests_Kelm";
import { QuestsUtil_Kelm } from "../../../src/rewards/quests/QuestsUtil_Kelm";
import type { Change, Trade } from "../Books";
import { giftOf } from "../giftOf";

type Field = "dailyActivationRewardRecord" | "weeklyActivationRewardRecord";

const emptied =
  (field: Field, chests: readonly (readonly [number, number, number])[]) =>
  (now: PlayerData_Kelm, before: PlayerData_Kelm): Change[] =>
    chests.flatMap(([, item, count], i) =>
      now[field] & ~before[field] & (1 << i) ? [{ "chests of activity": 1, ...giftOf(now, [[item, count]]) }] : [],
    );

const bits = (mask: number): number => mask.toString(2).replaceAll("0", "").length;

export const quests: Trade = {
  accounts: {
    "chests of activity": (player) =>
      bits(player.dailyActivationRewardRecord) + bits(player.weeklyActivationRewardRecord),
  },
  deals: {
    "a quest is paid": (now, before) =>
      now.receivedQuestIds
        .filter((id) => !before.receivedQuestIds.includes(id))
        .flatMap((id) => QuestsUtil_Kelm.instance.getQuestTemplate(id) ?? [])
        .map(({ rewards, activation }) => giftOf(now, [...rewards, [Item.c_active, activation]])),
    "a chest of the day": emptied("dailyActivationRewardRecord", Chests.DailyActiveRewards),
    "a chest of the week": emptied("weeklyActivationRewardRecord", Chests.WeeklyActiveRewards),
    "chests are closed for a new day or week": { "chests of activity": [-10, -1] },
  },
};
