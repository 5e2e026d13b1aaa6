import { existsSync, readdirSync, readFileSync, rmSync, statSync } from "node:fs";
import { deserialize, serialize } from "node:v8";
import { writeWhole } from "../files";

/** Not among the packages, whose folder npm empties. */
const FOLDER = "built/drawn";
const HOUR = 3_600_000;

/** What was drawn before, by names that change with everything it is made of. */
export const cache = {
  has: (key: string): boolean => existsSync(`${FOLDER}/${key}`),
  read: <T>(key: string): T => deserialize(readFileSync(`${FOLDER}/${key}`)) as T,
  write: (key: string, value: unknown): void => writeWhole(`${FOLDER}/${key}`, serialize(value)),

  /** Forgets all but these, and what another run may just have made. */
  keep(keys: ReadonlySet<string>): void {
    for (const key of existsSync(FOLDER) ? readdirSync(FOLDER) : []) {
      const file = `${FOLDER}/${key}`;
      if (!keys.has(key) && Date.now() - statSync(file).mtimeMs > HOUR) rmSync(file, { force: true });
    }
  },
};
