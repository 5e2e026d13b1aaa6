/** Adds something under its number. Two with the same one would hide each other; the error's trace leads to the second. */
export function addNumbered<T>(table: Map<number, T>, kind: string, id: number, entry: T): void {
  if (table.has(id)) throw new Error(`There are two of ${kind} ${id}`);
  table.set(id, entry);
}

/** Rows by their numbers. */
export function numbered<T>(kind: string, rows: Iterable<readonly [id: number, row: T]>): ReadonlyMap<number, T> {
  const table = new Map<number, T>();
  for (const [id, row] of rows) addNumbered(table, kind, id, row);
  return table;
}
