import type { PlayerData_Kelm } from "../data/Entities_Kelm";

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/**
 * A clock that lies farther behind the player's time was set back. One that is right may lie half a day behind it, since his
 * time has run whole days ahead of a wrong one, and an hour more in spring.
 */
const SET_BACK = 13 * HOUR;

/**
 * The time by which things grow and days begin. It never runs back: whoever sets his clock back and right again gets
 * nothing twice, and nothing that he has for some days is over too soon. While the clock stays back, his time goes on
 * whole days ahead of it, so that his days still begin at midnight.
 */
export function timeOf(player: PlayerData_Kelm): number {
  const clock = Date.now();
  const back = player.lastSaveTime - clock;
  player.daysAhead = back < SET_BACK ? 0 : Math.max(player.daysAhead, Math.round(back / DAY));
  return Math.max(player.lastSaveTime, clock + player.daysAhead * DAY);
}

/** 04:00 of the day of a time, or of a later one; at that hour several things begin anew. */
export function atFour(time: number, daysLater = 0): number {
  const day = new Date(time);
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + daysLater, 4).getTime();
}

/** When the day began that is going on at a time, for what begins anew at 04:00. */
export const lastFour = (time: number): number => atFour(time, new Date(time).getHours() < 4 ? -1 : 0);
