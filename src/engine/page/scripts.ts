import { bring } from "./files";

/** Scripts that are there or on their way, by address. */
const scripts = new Map<string, Promise<unknown>>();

/**
 * Makes sure that a script is with the browser before that runs it: one that gets lost while the browser itself brings it
 * is lost for as long as the page stands.
 */
export function bringScript(address: string): Promise<unknown> {
  let script = scripts.get(address);
  if (!script) {
    script = bring(address);
    scripts.set(address, script);
    script.catch(() => scripts.delete(address));
  }
  return script;
}

/** The build has every later import go this way, and names the files that it needs, as seen from the importing one. */
export async function importSurely<T>(run: () => Promise<T>, files: readonly string[], importer: string): Promise<T> {
  await Promise.all(files.map((file) => bringScript(new URL(file, importer).href)));
  return run();
}
