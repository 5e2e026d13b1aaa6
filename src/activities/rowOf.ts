import { Config_Kelm as Config } from "../data/Config_Kelm";
import type { TimeLimitedActivityData } from "../data/sheetRows";

/** Null for one that the sheet doesn't know any more: it counts as over. */
export const rowOf = (activityID: number): TimeLimitedActivityData | null =>
  Config.timeLimitedActivitiesConfig.find((row) => row.activityID === activityID) ?? null;
