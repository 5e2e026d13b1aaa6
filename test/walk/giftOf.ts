import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import type { Reward } from "../../src/data/sheetRows";
import type { Amount, Change } from "./Books";

/** What several rewards change together; random fragments go to any techniques that the player knows. */
export function giftOf({ gongfa_idArr }: PlayerData_Kelm, rewards: readonly Reward[]): Change {
  const change: Record<number, Amount> = {};
  for (const [item, count = 1] of rewards) {
    if (item === Item.RandomGongFaFragment) {
      for (const id of gongfa_idArr) change[Item.RandomGongFaFragment + id] = [0, count];
    } else change[item] = ((change[item] as number | undefined) ?? 0) + count;
  }
  return change;
}
