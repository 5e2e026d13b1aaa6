import { Config_Kelm } from "../data/Config_Kelm";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { QuestTargetID, QuestType } from "../data/Enums_Kelm";
import type { DailyQuestData } from "../data/sheetRows";
import { RandomUtils } from "../framework/utils/RandomUtils";
import { atFour, lastFour, timeOf } from "./clock";
import { features } from "./features";

/** Quests change at 04:00; whoever has none yet gets some at once. */
export function nextQuestDay(player: PlayerData_Kelm): number {
  return player.lastQuestTime === 0 ? 0 : atFour(player.lastQuestTime, 1);
}

/** Draws the quests of a new day; a day without quests to draw from keeps the old ones. */
export function renewQuests(player: PlayerData_Kelm): boolean {
  const now = timeOf(player);
  const quests = features.quests?.getQuestsByType(QuestType.Daily) ?? [];
  if (now < nextQuestDay(player) || quests.length === 0) return false;
  player.lastQuestTime = lastFour(now);
  player.dailyQuestIds = drawQuests(player, quests);
  player.dailyQuestTargetProgress = [];
  player.receivedQuestIds = player.receivedQuestIds.filter((id) => !quests.some((quest) => quest.id === id));
  player.dailyActivation = 0;
  player.dailyActivationRewardRecord = 0;
  return true;
}

/** First those that were not on offer the day before. Returns their ids as they are shown. */
function drawQuests(player: PlayerData_Kelm, quests: readonly DailyQuestData[]): number[] {
  const isOld = ({ id }: DailyQuestData): boolean => player.dailyQuestIds.includes(id);
  const isOpen = ({ targetId }: DailyQuestData): boolean =>
    (targetId !== QuestTargetID.XiuShen || player.isUnlockXiuShen) &&
    (targetId !== QuestTargetID.QuickExplore || player.isUnlockExplore);
  const fresh = quests.filter((quest) => !isOld(quest) && isOpen(quest));
  return [...shuffled(fresh), ...shuffled(quests.filter(isOld))]
    .slice(0, Config_Kelm.DailyQuestsCount)
    .sort((a, b) => a.progress + a.targetId - (b.progress + b.targetId))
    .map(({ id }) => id);
}

function shuffled<T>(list: readonly T[]): T[] {
  const left = [...list];
  return list.map(() => left.splice(RandomUtils.getRandomFormArray(left), 1)[0] as T);
}
