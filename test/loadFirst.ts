import { beforeAll } from "vitest";
import { assets } from "#engine";
import { registerBundles } from "../src/bundles";

/** Milliseconds: on a busy machine it takes longer than any test may. */
const LONGEST = 300_000;

/**
 * Loads bundles before the first test of a file, or without a name all of the game. Files are read in real time, for
 * which neither the game's own clock nor the limit of a test waits.
 */
export function loadFirst(...names: readonly string[]): void {
  beforeAll(async () => {
    registerBundles();
    const all = names.length > 0 ? names : assets.bundleNames.filter((name) => name !== "specimens");
    await Promise.all(all.map((name) => assets.loadBundle(name)));
  }, LONGEST);
}
