import { GongfaConfigBPMap } from "../data/Config_Kelm";

type Shape = readonly (readonly number[])[];

/** Pieces that make the grid larger; the first three are free, the others ask for a video. */
const gridPieces: ReadonlyMap<number, Shape> = new Map([
  [-101, [[1]]],
  [-102, [[1, 1]]],
  [-103, [[1], [1]]],
  [-104, [[1, 1, 1]]],
  [-105, [[1], [1], [1]]],
  [
    -106,
    [
      [1, 1],
      [1, 0],
    ],
  ],
  [
    -107,
    [
      [1, 1],
      [0, 1],
    ],
  ],
  [
    -108,
    [
      [1, 0],
      [1, 1],
    ],
  ],
  [
    -109,
    [
      [0, 1],
      [1, 1],
    ],
  ],
]);

export const isWeapon = (type: number): boolean => type > 200 && type < 250;

export const isGridPiece = (type: number): boolean => type < -100;

/** The shape of an item: rows of cells, 1 where it lies. */
export function itemToGridData(type: number): Shape {
  return gridPieces.get(type) ?? GongfaConfigBPMap.get(type)?.backpackGridData ?? [];
}

/** The highest level that merging reaches. */
export function getItemMaxComposeLv(): number {
  return 4;
}

/** Cards show an item at its best. */
export function getItemIconPath(type: number, lv = 4): string {
  const item = GongfaConfigBPMap.get(type);
  return item ? `${item.backpackItemIconStartName}${lv}` : "";
}

/** Which picture of the offer shows a piece of grid. */
export function getVideoIconType(type: number): "type_1" | "type_2" | "type_3" {
  if (type === -104) return "type_2";
  return type === -105 ? "type_1" : "type_3";
}
