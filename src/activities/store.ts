import type { ActivityRecord } from "../data/PlayerData_Kelm";
import type { ActivityStoreData } from "../data/sheetRows";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

/** Every activity has a coin of its own; this and its number make the item. */
const COINS = 11000;
const UNLIMITED = -1;

export const coinOf = ({ activityID }: ActivityRecord): number => COINS + activityID;
export const coinsOf = (record: ActivityRecord): number =>
  LocalDataManager_Kelm.getInstance().playerData.item_getCountById(coinOf(record));

/** How often something was bought, counted from the first look at it on. */
function soldRow({ storeConvertNumber: rows }: ActivityRecord, item: number): [itemId: number, count: number] {
  const known = rows.find(([id]) => id === item);
  if (known) return known;
  const row: [number, number] = [item, 0];
  rows.push(row);
  return row;
}

export const isSoldOut = (record: ActivityRecord, { itemID, MaxConvertLimited: most }: ActivityStoreData): boolean =>
  most !== UNLIMITED && soldRow(record, itemID)[1] >= most;

export const limitText = (record: ActivityRecord, { itemID, MaxConvertLimited: most }: ActivityStoreData): string =>
  `${soldRow(record, itemID)[1]}/${most === UNLIMITED ? "不限" : most}`;

/** Says why the player gets nothing, if he doesn't. */
export function exchange(record: ActivityRecord, row: ActivityStoreData): string | null {
  if (coinsOf(record) < row.convertCost) return "活动货币不足";
  if (isSoldOut(record, row)) return "兑换次数已达上限";
  LocalDataManager_Kelm.getInstance().playerData.item_addCountById(coinOf(record), -row.convertCost);
  soldRow(record, row.itemID)[1]++;
  ItemAndRewardManager_Kelm.getInstance().onGetReward_1([row.itemID], [row.convertGet]);
  return null;
}
