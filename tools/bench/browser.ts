import { visit } from "../test/visit.mjs";
import type { Prepared } from "./benchmark";
import { yardstick } from "./yardstick";

const STEP = "__game.clock.advance(1 / 60); __game.page.step(1 / 60); __game.page.draw();";

/** Times a page of the game in a browser: whatever its scripts do for a frame, up to the last word to the graphics chip. */
export async function openPage(address: string): Promise<Prepared> {
  // drawing is not what is measured, and a small picture is drawn soon
  const { page, close } = await visit(address, { width: 90, height: 160 });
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const work = async (): Promise<number> => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * (metrics.find(({ name }) => name === "DevToolsCommandDuration")?.value ?? 0);
  };
  let before = await work();
  const time = async (expression: string): Promise<number> => {
    await session.send("Runtime.evaluate", { expression });
    const after = await work();
    const passed = after - before;
    before = after;
    return passed;
  };
  await time(`${yardstick}`);
  return {
    frame: () => time(STEP),
    yardstick: () => time("yardstick()"),
    close,
    isElsewhere: true,
  };
}
