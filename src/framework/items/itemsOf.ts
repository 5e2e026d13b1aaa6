import type { ItemCount, Reward } from "../../data/sheetRows";

/** What sheets write as pairs. */
export const itemsOf = (pairs: readonly Reward[]): ItemCount[] =>
  pairs.map(([itemId, count = 1]) => ({ itemId, count }));
