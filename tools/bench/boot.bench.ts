import { performance } from "node:perf_hooks";
import { assets } from "#engine";
import { Headless } from "#engine/headless";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { ConfigUtils_Kelm } from "../../src/framework/sheets/ConfigUtils_Kelm";
import { LocalDataManager_Kelm } from "../../src/record/LocalDataManager_Kelm";
import { readSheets } from "../sheets/folder";
import type { Benchmark } from "./benchmark";

let game: Headless;

/** Loads the player's record and every sheet of the start, and tells how long that took. */
async function boot(): Promise<number> {
  const { log, error } = console;
  console.log = console.error = () => {};
  const start = performance.now();
  ConfigUtils_Kelm.isConfigLoaded = false;
  await LocalDataManager_Kelm.getInstance().onLoadData();
  const loading = ConfigUtils_Kelm.onLoadConfig();
  await game.step(2);
  await loading;
  const passed = performance.now() - start;
  Object.assign(console, { log, error });
  return passed;
}

export default {
  name: "start of the game with its record and all sheets",
  limit: 300,
  async prepare() {
    game = new Headless();
    const files = Object.fromEntries([...readSheets()].map(([path, sheet]) => [`./load/json/${path}.json`, sheet]));
    assets.register({ [Asset.BN_Common]: async () => ({ files, art: null }) });
    const first = await boot();
    return {
      frame: boot,
      about: () => `${first.toFixed(0)} ms the first time, with cold code`,
      close: () => game.close(),
    };
  },
} satisfies Benchmark;
