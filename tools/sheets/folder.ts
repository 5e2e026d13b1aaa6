import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { format, type Sheet } from "./sheet";

const folder = join(import.meta.dirname, "../../bundles/Kelm_3_common/load/json");

/** Every sheet of the game by its path below "load/json/", those edited by hand too. */
export function readSheets(): Map<string, Sheet> {
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter((file) => file.endsWith(".json"));
  return new Map(
    files.sort().map((file) => {
      const path = file.replaceAll("\\", "/").slice(0, -".json".length);
      return [path, JSON.parse(readFileSync(join(folder, file), "utf8"))];
    }),
  );
}

export function writeSheet(path: string, sheet: Sheet): void {
  writeFileSync(join(folder, `${path}.json`), format(sheet));
}
