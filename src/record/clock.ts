import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { DateUtils } from "../framework/utils/DateUtils";

/** A clock that lies so far before what it has shown was wrong then, and is right now. */
const FAR_BACK = 2 * 24 * 60 * 60 * 1000;

/** Since then something grows or cools down, or a day goes on that began at 04:00. */
const BEGINNINGS = [
  "energy_lastRecoveryTime",
  "lastExploreTime",
  "shifang_lastGetZiJinYeTime",
  "starndOver_lastResetTime",
  "goldPig_lastResetTime",
] as const;

/** Days that features remember, and how far from today they may lie at most. */
const DAYS_AHEAD = {
  last10SummonTime: 0,
  lastFreeQuickExplore: 0,
  lastFreeDailyGift: 0,
  lastQuestTime: 0,
  lastWeeklyActivationTime: 0,
  lastResetTrialTime: 0,
  beginnerGiftSatrtTime: 0,
  weaponsign_time: 0,
  shifang_nextRefreshTime: 1,
  signLastTime: 14,
} as const satisfies Partial<Record<keyof PlayerData_Kelm, number>>;

/**
 * The time by which things grow and days begin. It never runs back a little: whoever sets his clock back and right again
 * gets nothing twice, only everything later.
 */
export function timeOf(player: PlayerData_Kelm): number {
  const now = Date.now();
  if (player.lastSaveTime - now >= FAR_BACK) {
    bringBackMoments(player);
    player.lastSaveTime = now;
  }
  return Math.max(now, player.lastSaveTime);
}

/**
 * A clock that ran ahead and was set right leaves moments that are still to come: the player would wait for months for
 * what he gets every day. They are brought back to the latest day they can belong to.
 */
function bringBackMoments(player: PlayerData_Kelm): void {
  const now = new Date();
  for (const [field, days] of Object.entries(DAYS_AHEAD) as [keyof typeof DAYS_AHEAD, number][]) {
    const latest = new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);
    if (DateUtils.getTodayStartTimestamp(new Date(player[field])) > latest.getTime()) player[field] = latest.getTime();
  }
  for (const field of BEGINNINGS) player[field] = Math.min(player[field], now.getTime());
  for (const [terms] of player.timeLimitedGiftRewardData) terms[0] = Math.min(terms[0], now.getTime());
  for (const activity of player.sawActivities) {
    for (const field of ["activityOpenTime", "LastSignDay"] as const) {
      activity[field] = Math.min(activity[field], now.getTime());
    }
  }
  for (const row of player.currencyShopData ?? []) row[3] = Math.min(row[3], now.getTime());
}

/** 04:00 of a day, at which several things begin anew. */
export function atFour(day: Date, daysLater = 0): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + daysLater, 4);
}

/** When the day began that is going on at a time, for what begins anew at 04:00. */
export function lastFour(time: number): number {
  const day = new Date(time);
  return atFour(day, day.getHours() < 4 ? -1 : 0).getTime();
}
