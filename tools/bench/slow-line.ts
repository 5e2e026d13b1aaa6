import { build } from "vite";
import { type FirstMinute, liveFirstMinute } from "../test/first-minute";
import type { Check } from "./benchmark";

const OUT = "built/page";
/** The best one counts: whatever else the machine does only ever makes it later. */
const TRIES = 3;

/** How long a new player with 10 Mbit/s and 100 ms waits for something, with a plain web server over HTTP/1.1. */
export function waitOnSlowLine(until: string, limit: number, secondsOf: (minute: FirstMinute) => number): Check {
  let about = "";
  return {
    name: `With 10 Mbit/s and 100 ms, from the opening of the page until ${until}`,
    limit,
    unit: "s",
    about: () => about,
    async measure() {
      await build({ logLevel: "error", build: { outDir: OUT } });
      const minutes: FirstMinute[] = [];
      while (minutes.length < TRIES) minutes.push(await liveFirstMinute(OUT, { line: { mbit: 10, delay: 100 } }));
      const [{ files, bytes, steps }] = minutes as [FirstMinute];
      about = `until the battle ${files.length} files with ${(bytes / 1e6).toFixed(2)} MB, in ${steps.length} steps`;
      return Math.min(...minutes.map(secondsOf));
    },
  };
}
