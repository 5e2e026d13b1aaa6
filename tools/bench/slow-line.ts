import { build } from "vite";
import { type FirstMinute, liveFirstMinute } from "../test/first-minute";
import type { Check } from "./benchmark";

const OUT = "built/page";
const LINE = { mbit: 10, delay: 100 };
/** The best one counts: whatever else the machine does only ever makes it later. */
const TRIES = 3;

/** How long a new player with 10 Mbit/s and 100 ms waits for something, with a plain web server over HTTP/1.1. */
export function waitOnSlowLine(until: string, limit: number, secondsOf: (minute: FirstMinute) => number): Check {
  let about = "";
  return {
    name: `With ${LINE.mbit} Mbit/s and ${LINE.delay} ms, from the opening of the page until ${until}`,
    limit,
    unit: "s",
    about: () => about,
    async measure() {
      await build({ logLevel: "error", build: { outDir: OUT } });
      const minutes: FirstMinute[] = [];
      while (minutes.length < TRIES) minutes.push(await liveFirstMinute(OUT, { line: LINE }));
      const [{ files, bytes, steps }] = minutes as [FirstMinute];
      about = `until the battle ${files.length} files with ${(bytes / 1e6).toFixed(2)} MB, in ${steps.length} steps`;
      return Math.min(...minutes.map(secondsOf));
    },
  };
}
