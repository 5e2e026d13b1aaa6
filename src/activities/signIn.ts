import type { ActivityRecord } from "../data/PlayerData_Kelm";
import type { ActivitySignRewardData } from "../data/sheetRows";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";
import { isNewSignDay } from "./calendar";

/** The two gifts of a day. */
export enum Gift {
  Free = 0,
  Video = 1,
}

const isBegun = ({ signRewardState }: ActivityRecord, day: number): boolean =>
  signRewardState[day]?.some(Boolean) ?? false;

/** The day that can be signed now, or was signed today; they count from 0. */
export function currentDay(record: ActivityRecord): number {
  const begun = record.signRewardState.findLastIndex((_, day) => isBegun(record, day));
  return isNewSignDay(record) ? begun + 1 : begun;
}

/** Whoever has signed a day may take its other gift whenever he likes. */
export function whyNot(record: ActivityRecord, day: number): string | null {
  if (!isNewSignDay(record) && !isBegun(record, day)) return "签到时间未到";
  if (day > 0 && !isBegun(record, day - 1)) return "请按照累计天数顺序签到";
  return null;
}

/** The day counts as signed with its first gift: one whose video breaks off can still be signed. */
export function takeGift(record: ActivityRecord, row: ActivitySignRewardData, day: number, gift: Gift): void {
  const taken = record.signRewardState[day];
  if (!taken || taken[gift] || whyNot(record, day) !== null) return;
  if (!isBegun(record, day)) record.LastSignDay = LocalDataManager_Kelm.getInstance().now;
  taken[gift] = true;
  const [ids, counts] =
    gift === Gift.Free ? [row.normalRewardID, row.normalRewardCount] : [row.videoRewardID, row.videoRewardCount];
  ItemAndRewardManager_Kelm.getInstance().onGetReward_1(ids, counts);
}
