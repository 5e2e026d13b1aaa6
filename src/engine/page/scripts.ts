import { line, SILENCE } from "../assets/line";
import { bring, offerNewPage } from "./files";

/** Scripts that are with the browser or on their way there, by address. */
const scripts = new Map<string, Promise<void>>();

/**
 * Makes sure that a script is with the browser before that runs it: of one that hangs while the browser itself brings it,
 * the page can never ask again.
 */
function bringScript(address: string, cache?: RequestCache): Promise<void> {
  let script = cache ? undefined : scripts.get(address);
  if (!script) {
    script = bring(address, async () => {}, cache);
    scripts.set(address, script);
    script.catch(() => scripts.delete(address));
  }
  return script;
}

/** The build has every later import go this way, and names the files that it needs, as seen from the importing one. */
export async function importSurely<T>(run: () => Promise<T>, files: readonly string[], importer: string): Promise<T> {
  const addresses = files.map((file) => new URL(file, importer).href);
  const [name = importer] = addresses;
  await Promise.all(addresses.map((address) => bringScript(address)));
  // where nothing may be kept for long the browser asks once more, and nobody can end that
  const stopWatch = line.watchSilence(SILENCE, () => offerNewPage(name, true));
  try {
    const result = await line.carry(() =>
      run().catch(async () => {
        await Promise.all(addresses.map((address) => bringScript(address, "reload")));
        return run();
      }),
    );
    offerNewPage(name, false);
    return result;
  } catch (error) {
    offerNewPage(name, true);
    throw error;
  } finally {
    stopWatch();
  }
}
