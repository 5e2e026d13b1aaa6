import { visit } from "../test/visit.mjs";
import type { Prepared } from "./benchmark";
import { yardstick } from "./yardstick";

/** What the page does when it is told so. Its sum is kept, lest the compiler leave the yardstick out. */
const ANSWERS = `{
  ${yardstick}
  addEventListener("yardstick", () => { globalThis.sum = yardstick(); });
  addEventListener("frame", () => {
    __game.clock.advance(1 / 60);
    __game.page.step(1 / 60);
    __game.page.draw();
  });
}`;

/**
 * Times a page of the game in a browser: whatever its scripts do for a frame, up to the last word to the graphics chip. On
 * a phone that is so many times as slow it takes so many times as long.
 *
 * Chromium could put a brake on the processor, but it does so by stopping the page thousands of times a second. What the
 * game had at hand is forgotten meanwhile, and time that other programs take counts several times over: with the brake at
 * 6 a frame takes 9 times as long, and doing nothing 15 to 25 times.
 */
export async function openPage(address: string, slowness = 1): Promise<Prepared> {
  // drawing is not what is measured, and a small picture is drawn soon
  const { page, close } = await visit(address, { width: 90, height: 160 });
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  await session.send("Runtime.evaluate", { expression: ANSWERS });
  const work = async (): Promise<number> => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * (metrics.find(({ name }) => name === "ScriptDuration")?.value ?? 0);
  };
  let before = await work();
  const time = async (word: "frame" | "yardstick"): Promise<number> => {
    await session.send("Runtime.evaluate", { expression: `dispatchEvent(new Event("${word}"))` });
    const after = await work();
    const passed = after - before;
    before = after;
    return passed;
  };
  return {
    frame: async () => slowness * (await time("frame")),
    yardstick: () => time("yardstick"),
    close,
    isElsewhere: true,
  };
}
