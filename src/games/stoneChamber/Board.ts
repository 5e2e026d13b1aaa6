/** Place of a gem: rows are counted from the top. */
export interface Cell {
  r: number;
  c: number;
}

/** Equal gems in a line. */
export interface Run {
  type: number;
  cellArr: Cell[];
}

export const HOLE = -1;
/** Gems of a run: at least, and at most. */
const RUN = { least: 3, most: 5 };

/** The gems of the floor by their kinds. */
export class Board {
  constructor(readonly cells: number[][]) {}

  /** Nowhere three of a kind in a line. */
  static random(kinds: number, rows: number, columns: number): Board {
    const cells: number[][] = [];
    for (let r = 0; r < rows; r++) {
      const row: number[] = [];
      cells.push(row);
      for (let c = 0; c < columns; c++) {
        const isThird = (kind: number): boolean =>
          (row[c - 1] === kind && row[c - 2] === kind) || (cells[r - 1]?.[c] === kind && cells[r - 2]?.[c] === kind);
        let kind: number;
        do kind = Math.floor(Math.random() * kinds);
        while (isThird(kind));
        row.push(kind);
      }
    }
    return new Board(cells);
  }

  get rows(): number {
    return this.cells.length;
  }

  get columns(): number {
    return this.cells[0]?.length ?? 0;
  }

  /** Undefined beside the board. */
  at(r: number, c: number): number | undefined {
    return this.cells[r]?.[c];
  }

  isGem(r: number, c: number): boolean {
    return (this.at(r, c) ?? HOLE) !== HOLE;
  }

  set({ r, c }: Cell, kind: number): void {
    const row = this.cells[r];
    if (row) row[c] = kind;
  }

  swap(a: Cell, b: Cell): void {
    const kind = this.at(a.r, a.c) ?? HOLE;
    this.set(a, this.at(b.r, b.c) ?? HOLE);
    this.set(b, kind);
  }

  /** All runs, those in rows first. A gem may lie in two of them. */
  onCheckMatches(): Run[] {
    const runs: Run[] = [];
    for (let r = 0; r < this.rows; r++) this.walk(this.columns, (c) => ({ r, c }), runs);
    for (let c = 0; c < this.columns; c++) this.walk(this.rows, (r) => ({ r, c }), runs);
    return runs;
  }

  private walk(length: number, cellAt: (i: number) => Cell, runs: Run[]): void {
    const kindAt = (i: number): number => {
      const { r, c } = cellAt(i);
      return this.at(r, c) ?? HOLE;
    };
    let count = 1;
    for (let i = 1; i <= length; i++) {
      const kind = kindAt(i - 1);
      if (i < length && count < RUN.most && kind !== HOLE && kindAt(i) === kind) {
        count++;
        continue;
      }
      if (count >= RUN.least) {
        runs.push({ type: kind, cellArr: Array.from({ length: count }, (_, k) => cellAt(i - count + k)) });
      }
      count = 1;
    }
  }
}
