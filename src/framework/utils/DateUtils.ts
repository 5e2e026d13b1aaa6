import { StringUtils } from "./StringUtils";

const DAY = 24 * 60 * 60 * 1000;

const midnight = (date: Date): number => new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();

/** Days of the player's own calendar, and what countdowns say. */
export const DateUtils = {
  getTodayStartTimestamp(date: Date): number {
    return midnight(date);
  },

  /** The same hour so many calendar days later. */
  addDays(time: number, days: number): number {
    const date = new Date(time);
    return date.setDate(date.getDate() + days);
  },

  /** Whole calendar days between two moments, in either order; a day is not always 24 hours long. */
  getDaysBetween(a: number, b: number): number {
    return Math.abs(Math.round((midnight(new Date(a)) - midnight(new Date(b))) / DAY));
  },

  isAfter(later: Date, earlier: Date): boolean {
    return later.getTime() > earlier.getTime();
  },

  /** Hours, minutes and seconds between two moments, in either order. */
  getDurationFromTimestamp(a: number, b: number): string {
    const seconds = Math.floor(Math.abs(a - b) / 1000);
    const hours = StringUtils.Format_Leading_0(String(Math.floor(seconds / 3600)), 2);
    return `${hours}:${StringUtils.Format_Time_mmss(seconds % 3600)}`;
  },

  getDurationFromTimestamp_mmss(later: number, now: number): string {
    return StringUtils.Format_Time_mmss(Math.max(0, Math.floor((later - now) / 1000)));
  },
};
