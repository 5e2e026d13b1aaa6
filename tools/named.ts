import { readFileSync } from "node:fs";
import { posix } from "node:path";
import { speakingFiles } from "./speakingFiles";

/** Whether the game names one of these paths. Code may add a number. */
export function isNamed(...paths: readonly string[]): boolean {
  const text = speakingFiles()
    .map((file) => readFileSync(file, "utf8"))
    .join("\n")
    .replaceAll("`", '"');
  return paths
    .flatMap((path) => [path, path.replace(/\d+$/, "")])
    .some((path) => text.includes(`"${path}"`) || text.includes(`"${path}$`));
}

/** Whether the game plays what is recorded in a file. Code may add the folder in which all of a kind lie. */
export function isPlayed(file: string): boolean {
  const path = file.replace(/^bundles\/\w+\/|\.\w+$/g, "");
  return isNamed(path, posix.basename(path));
}
