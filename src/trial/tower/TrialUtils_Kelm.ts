import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import type { TrialShopOffer } from "../../data/PlayerData_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";

type Offer = Pick<TrialShopOffer, "i" | "c" | "w">;

const FRAGMENTS = [201, 202, 203, 204].map((skillId) => Item.RandomGongFaFragment + skillId);

/** What the tower's store can hold, and for how many pass tokens. */
export const TrialUtils_Kelm = {
  itemPool: [
    { i: Item.c_boxKey, c: 20, w: 100 },
    { i: Item.c_lingqi, c: 3000, w: 100 },
    ...FRAGMENTS.map((i) => ({ i, c: 3, w: 100 })),
  ] as readonly Offer[],

  /** Of a single one. */
  itemPrice: new Map<number, number>([
    [Item.c_boxKey, 5],
    [Item.c_lingqi, 20 / 300],
    ...FRAGMENTS.map((i) => [i, 100] as const),
  ]) as ReadonlyMap<number, number>,

  priceOf: ({ i, c }: Offer): number => Math.round(c * (TrialUtils_Kelm.itemPrice.get(i) ?? 0)),

  /** Draws a day's goods; none comes twice before all have come. */
  generateItemData(count: number): Offer[] {
    const goods: Offer[] = [];
    while (goods.length < count) goods.push(TrialUtils_Kelm.randomItem(goods.map(({ i }) => i)));
    return goods;
  },

  randomItem(excluded: readonly number[]): Offer {
    const { itemPool } = TrialUtils_Kelm;
    const left = itemPool.filter(({ i }) => !excluded.includes(i));
    const candidates = left.length > 0 ? left : itemPool;
    return { ...(RandomUtils.pickByWeight(candidates, ({ w }) => w) ?? (candidates[0] as Offer)) };
  },
};
