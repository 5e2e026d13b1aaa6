import { ItemType_Kelm as Item } from "../data/Enums_Kelm";
import type { ItemCount } from "../data/sheetRows";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { StringUtils } from "../framework/utils/StringUtils";

interface Cell extends ItemCount {
  /** For the table of chances that the player can read. */
  weight: number;
}

const rank = (factor: number, weight: number): Cell[] => [
  { itemId: Item.c_coin, count: 3000 * factor, weight },
  { itemId: Item.c_boxKey, count: 10 * factor, weight },
  { itemId: Item.c_zijinye, count: 10 * factor, weight },
  { itemId: Item.c_lingqi, count: 2000 * factor, weight },
];

/** The wheel round the mountain; the last cell holds what the player is here for. */
export const jackpot: readonly Cell[] = [
  ...rank(1, 100),
  ...rank(2, 60),
  ...rank(3, 10),
  { itemId: Item.c_wukongsuipian, count: 8, weight: 120 },
];

export const FRAGMENTS = jackpot.length - 1;
/** Of the Great Sage. */
export const NEEDED = 100;
/** Leaves for a turn; each of so many brings fragments for certain. */
export const COST = 50;
export const CERTAIN = 6;

/** Where the wheel stops; a turn for a video always brings fragments. */
export function draw(turns: number, isForVideo: boolean): number {
  return isForVideo || turns >= CERTAIN ? FRAGMENTS : Math.floor(Math.random() * FRAGMENTS);
}

/** What the player reads about his chances. */
export function chances(): string {
  const total = jackpot.reduce((sum, { weight }) => sum + weight, 0);
  const line = ({ itemId, count, weight }: Cell): string => {
    const name = ItemAndRewardManager_Kelm.getInstance().getItemName(itemId);
    return `${StringUtils.Format_Ending(`${name}x${count}`, 17)}${((weight / total) * 100).toFixed(2)}%`;
  };
  return jackpot.map(line).join("\n");
}
