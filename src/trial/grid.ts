import { isGridPiece, itemToGridData } from "./itemTypes";

/** By row and column: −1 closed, 0 empty, else the id of the item that lies there. */
export type Grid = number[][];

type Cell = readonly [row: number, col: number];

export const CLOSED = -1;
export const EMPTY = 0;

/** Adds all rows of a grid whose middle is open. */
export function onInitBackpackGrid(grid: Grid, cols: number, rows: number, openCols: number, openRows: number): Grid {
  const top = Math.floor((rows - openRows) / 2);
  const left = Math.floor((cols - openCols) / 2);
  const isOpen = (row: number, col: number) =>
    row >= top && row < top + openRows && col >= left && col < left + openCols;
  for (let row = 0; row < rows; row++) {
    grid.push(Array.from({ length: cols }, (_, col) => (isOpen(row, col) ? EMPTY : CLOSED)));
  }
  return grid;
}

/** Middle of a column, seen from the middle of the grid. */
export function getGridPosX(col: number, cols: number, size: number): number {
  return (col - cols / 2 + 0.5) * size;
}

/** Middle of a row, seen from the middle of the grid; the first row is the highest. */
export function getGridPosY(row: number, rows: number, size: number): number {
  return (rows / 2 - row - 0.5) * size;
}

/** The row at a height; it may lie outside. */
export function getItemRowIndex(y: number, rows: number, size: number): number {
  return Math.floor(rows / 2 - y / size);
}

/** The column at a place; it may lie outside. */
export function getItemColIndex(x: number, cols: number, size: number): number {
  return Math.floor(x / size + cols / 2);
}

/** The cells that a shape covers when its upper left corner lies at a place. */
export function cellsOf(type: number, row: number, col: number): Cell[] {
  return itemToGridData(type).flatMap((line, i) =>
    line.flatMap((isFilled, k): Cell[] => (isFilled ? [[row + i, col + k]] : [])),
  );
}

/** Items need open ground and pieces of grid closed ground; even an empty corner must not stick out. */
export function canLie(grid: Grid, type: number, row: number, col: number): boolean {
  const shape = itemToGridData(type);
  const isInside = [
    [row, col],
    [row + shape.length - 1, col + (shape[0]?.length ?? 0) - 1],
  ].every(([r = -1, c = -1]) => grid[r]?.[c] !== undefined);
  return isInside && cellsOf(type, row, col).every(([r, c]) => (grid[r]?.[c] === CLOSED) === isGridPiece(type));
}

/** Where something could lie without anything having to make room for it. */
export function freePlaces(grid: Grid, type: number): Cell[] {
  const isFree = (cell: Cell) => cellsOf(type, ...cell).every(([r, c]) => (grid[r]?.[c] ?? 1) <= 0);
  const all = grid.flatMap((line, row) => line.map((_, col): Cell => [row, col]));
  return all.filter((cell) => isFree(cell) && canLie(grid, type, ...cell));
}

/** What lies above, below, left and right of a cell, inside the grid. */
export function around(grid: Grid, [row, col]: Cell): number[] {
  return [grid[row - 1]?.[col], grid[row + 1]?.[col], grid[row]?.[col - 1], grid[row]?.[col + 1]].filter(
    (value) => value !== undefined,
  );
}

/** All items that a shape would touch along an edge, each once; what lies under it does not count. */
export function getSXZYItemIdArr(grid: Grid, row: number, col: number, id: number, type: number): number[] {
  const cells = cellsOf(type, row, col);
  const own = new Set([id, ...cells.map(([r, c]) => grid[r]?.[c])]);
  const touched = cells.flatMap((cell) => around(grid, cell)).filter((value) => value > 0 && !own.has(value));
  return [...new Set(touched)];
}
