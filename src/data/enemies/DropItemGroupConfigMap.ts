import type { DropItemType } from "../Enums_Kelm";

/** What one successful roll of an enemy's drop can be. */
export interface DropItemGroupData {
  id: number;
  itemIdAndWeightArr: readonly DropChoice[];
}

/** Knives are only picked for a hero who has the knives that circle him. */
export type DropChoice = readonly [type: DropItemType, weight: number, count?: number];

/** Groups of coins: few, a bag, and a bar of gold. */
export const smallCoins = 1015;
export const coinBag = 1016;
export const goldBar = 1017;

const groups: readonly (readonly [id: number, choices: DropChoice[]])[] = [
  // Gems
  [1001, [[1, 50]]],
  [1002, [[2, 50]]],
  [1003, [[3, 50]]],
  // Magnet, bomb, chicken
  [1004, [[5, 50]]],
  [1005, [[6, 50]]],
  [1006, [[7, 50]]],
  // Mixed
  [
    1007,
    [
      [1, 90],
      [2, 10],
    ],
  ],
  [
    1008,
    [
      [1, 80],
      [2, 20],
    ],
  ],
  [
    1009,
    [
      [1, 50],
      [2, 50],
    ],
  ],
  [
    1010,
    [
      [2, 95],
      [3, 5],
    ],
  ],
  [
    1011,
    [
      [5, 15],
      [6, 10],
      [7, 75],
    ],
  ],
  // Chests
  [
    1012,
    [
      [12, 50],
      [13, 40],
      [14, 10],
    ],
  ],
  // Key, knife
  [1013, [[4, 100, 1]]],
  [1014, [[8, 100, 1]]],
  // Coins
  [smallCoins, [[17, 100]]],
  [coinBag, [[18, 100]]],
  [goldBar, [[19, 100]]],
  // Knife
  [1018, [[8, 100, 1]]],
];

export const DropItemGroupConfigMap: ReadonlyMap<number, DropItemGroupData> = new Map(
  groups.map(([id, itemIdAndWeightArr]) => [id, { id, itemIdAndWeightArr }]),
);
