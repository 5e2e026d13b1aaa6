/** What one .json file of the game holds: tables by name. */
export type Sheet = Readonly<Record<string, readonly object[]>>;

/** A row a line, so that a change shows as the rows it touches. */
export function format(sheet: Sheet): string {
  const tables = Object.entries(sheet).map(([name, rows]) => {
    const lines = rows.map((row) => JSON.stringify(row));
    return `${JSON.stringify(name)}:[\n${lines.join(",\n")}\n]`;
  });
  return `{\n${tables.join(",\n")}\n}\n`;
}

/** 1, 2, … count */
export function upTo(count: number): number[] {
  return Array.from({ length: count }, (_, i) => i + 1);
}
