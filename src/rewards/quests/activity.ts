import type { ItemCount } from "../../data/sheetRows";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { Config_Quests_Kelm as Config } from "./Config_Quests_Kelm";

/** Activity opens chests each day and each week; the record has the points, and a bit for every chest that was taken. */
const PERIODS = {
  day: { chests: Config.DailyActiveRewards, points: "dailyActivation", taken: "dailyActivationRewardRecord" },
  week: { chests: Config.WeeklyActiveRewards, points: "weeklyActivation", taken: "weeklyActivationRewardRecord" },
} as const;

export type Period = keyof typeof PERIODS;
export type ChestState = "closed" | "ready" | "taken";

const player = () => LocalDataManager_Kelm.getInstance().playerData;

export const pointsOf = (period: Period): number => player()[PERIODS[period].points];

/** What the last chest needs. */
export const goalOf = (period: Period): number => PERIODS[period].chests[4][0];

export function chestStates(period: Period): ChestState[] {
  const { chests, taken } = PERIODS[period];
  return chests.map(([needs], i) => {
    if (player()[taken] & (1 << i)) return "taken";
    return pointsOf(period) >= needs ? "ready" : "closed";
  });
}

export function addActivation(points: number): void {
  player().dailyActivation += points;
  player().weeklyActivation += points;
}

/** Opens a chest, or all that are ready. Returns what was in them. */
export function emptyChests(period: Period, only?: number): ItemCount[] {
  const { chests, taken } = PERIODS[period];
  return chestStates(period).flatMap((state, i) => {
    const [, itemId, count] = chests[i] as (typeof chests)[number];
    if (state !== "ready" || (only !== undefined && i !== only)) return [];
    player()[taken] |= 1 << i;
    return { itemId, count };
  });
}
