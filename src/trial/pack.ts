import type { BackpackItem, BackpackItemData } from "../data/BackpackItem";
import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";
import { around, CLOSED, canLie, cellsOf, EMPTY, type Grid } from "./grid";
import { getItemMaxComposeLv, isGridPiece } from "./itemTypes";

const grid = (): Grid => Data.backpackGridStateArr ?? [];
const items = (): Map<number, BackpackItem> => Data.backpackItemCompMap ?? new Map();

/** Pieces of grid that lie there but do not belong to it yet. */
const pieces = (): BackpackItem[] => [...items().values()].filter(({ itemData }) => isGridPiece(itemData.type));

/** Gives all cells of an item another value. */
function refill(id: number, value: number): void {
  for (const row of grid()) {
    for (const [col, owner] of row.entries()) if (owner === id) row[col] = value;
  }
}

function fill({ itemData: { type, rowIndex, colIndex } }: BackpackItem, value: number): void {
  for (const [row, col] of cellsOf(type, rowIndex, colIndex)) (grid()[row] as number[])[col] = value;
}

/**
 * Lays an item down and returns those that made room for it. Null if it cannot lie there: then it lies nowhere, also not
 * where it was before.
 */
export function putItem(item: BackpackItem, row: number, col: number): BackpackItem[] | null {
  const { id, type } = item.itemData;
  takeOutItem(item);
  const owners = new Set(cellsOf(type, row, col).map(([r, c]) => grid()[r]?.[c]));
  const displaced = [...items().values()].filter((other) => owners.has(other.itemData.id));
  const isOnPiece = displaced.some(({ itemData }) => isGridPiece(itemData.type));
  if (isOnPiece || !canLie(grid(), type, row, col)) return null;
  displaced.forEach(takeOutItem);
  item.itemData.rowIndex = row;
  item.itemData.colIndex = col;
  fill(item, id);
  items().set(id, item);
  return displaced;
}

/** Leaves open ground behind, or closed ground where a piece of grid lay. */
export function takeOutItem({ itemData: { id, type } }: BackpackItem): void {
  if (items().delete(id)) refill(id, isGridPiece(type) ? CLOSED : EMPTY);
}

/** Two equal items become one of the next level. */
export function canMerge(a: BackpackItemData, b: BackpackItemData): boolean {
  return a.id !== b.id && a.type === b.type && a.lv === b.lv && !isGridPiece(a.type) && a.lv < getItemMaxComposeLv();
}

/** The one that was dragged is used up; the other keeps its place. */
export function mergeItems(dragged: BackpackItem, partner: BackpackItem): boolean {
  if (!canMerge(dragged.itemData, partner.itemData)) return false;
  takeOutItem(dragged);
  partner.itemData.lv++;
  return true;
}

/**
 * Opens the ground under all new pieces that touch the pack, in the order in which they were laid down, and returns the
 * others to be put back on the shelf, with those whose video nobody has watched.
 */
export function joinGridPieces(): BackpackItem[] {
  const waiting = pieces();
  const ids = new Set(waiting.map(({ itemData }) => itemData.id));
  const returned: BackpackItem[] = [];
  for (const piece of waiting) {
    const { type, rowIndex, colIndex, isFree } = piece.itemData;
    const neighbours = cellsOf(type, rowIndex, colIndex).flatMap((cell) => around(grid(), cell));
    const joins = isFree && neighbours.some((value) => value !== CLOSED && !ids.has(value));
    takeOutItem(piece);
    if (joins) fill(piece, EMPTY);
    else returned.push(piece);
  }
  return returned;
}

/** Whether the open ground and all that lies on it can be moved, past the pieces that do not belong to it yet. */
export function canMoveGround(rows: number, cols: number): boolean {
  const ids = new Set(pieces().map(({ itemData }) => itemData.id));
  return grid().every((line, row) =>
    line.every((value, col) => {
      if (value === CLOSED || ids.has(value)) return true;
      const target = grid()[row + rows]?.[col + cols];
      return target !== undefined && !ids.has(target);
    }),
  );
}

export function moveGround(rows: number, cols: number): boolean {
  if (!canMoveGround(rows, cols)) return false;
  const ids = pieces().map(({ itemData }) => itemData.id);
  onMoveArrData(grid(), rows, cols, CLOSED, ids);
  for (const { itemData } of items().values()) {
    if (isGridPiece(itemData.type)) continue;
    itemData.rowIndex += rows;
    itemData.colIndex += cols;
  }
  return true;
}

/** Moves all values of a table but the fixed ones, which nothing covers either; what is left behind is empty. */
export function onMoveArrData<T>(table: T[][], rows: number, cols: number, empty: T, fixed: readonly T[] = []): void {
  const before = table.map((line) => [...line]);
  table.forEach((line, row) => {
    line.forEach((value, col) => {
      if (fixed.includes(value)) return;
      const moved = before[row - rows]?.[col - cols];
      line[col] = moved === undefined || fixed.includes(moved) ? empty : moved;
    });
  });
}
