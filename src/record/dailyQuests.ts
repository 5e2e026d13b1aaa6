import { Config_Kelm } from "../data/Config_Kelm";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { QuestTargetID } from "../data/Enums_Kelm";
import type { DailyQuestData } from "../data/sheetRows";
import { RandomUtils } from "../framework/utils/RandomUtils";

/** Draws the quests of a new day: first those that were not on offer the day before. Returns their ids as they are shown. */
export function drawDailyQuests(player: PlayerData_Kelm, quests: readonly DailyQuestData[]): number[] {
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
