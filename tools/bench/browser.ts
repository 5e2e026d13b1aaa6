import { visit } from "../test/visit.mjs";
import type { Prepared } from "./benchmark";

const STEP = "__game.clock.advance(1 / 60); __game.page.step(1 / 60); __game.page.draw();";

/**
 * Times a page of the game in a browser: whatever its scripts do for a frame, up to the last word to the graphics chip. The
 * brake makes the processor so many times slower.
 */
export async function openPage(address: string, brake = 1): Promise<Prepared> {
  // drawing is not what is measured, and a small picture is drawn soon
  const { page, close } = await visit(address, { width: 90, height: 160 });
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  if (brake > 1) await session.send("Emulation.setCPUThrottlingRate", { rate: brake });
  const work = async (): Promise<number> => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "DevToolsCommandDuration")?.value ?? 0;
  };
  let before = await work();
  const frame = async (): Promise<number> => {
    await session.send("Runtime.evaluate", { expression: STEP });
    const after = await work();
    const seconds = after - before;
    before = after;
    return 1000 * seconds;
  };
  return { frame, close, isElsewhere: true };
}
