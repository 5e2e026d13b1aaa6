type Read = (rows: readonly never[]) => void;

const readers = new Map<string, Read[]>();
const loaded = new Map<string, readonly unknown[]>();

/** Gives a feature the rows of a sheet as soon as the game has loaded it, also when that was before the feature came. */
export function onSheet<Row>(key: string, read: (rows: readonly Row[]) => void): void {
  readers.set(key, [...(readers.get(key) ?? []), read]);
  const rows = loaded.get(key);
  if (rows) read(rows as readonly Row[]);
}

export function publishSheet(key: string, rows: readonly unknown[]): void {
  loaded.set(key, rows);
  for (const read of readers.get(key) ?? []) read(rows as readonly never[]);
}
