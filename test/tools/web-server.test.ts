import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { performance } from "node:perf_hooks";
import { afterAll, afterEach, expect, test } from "vitest";
import { type Conditions, type Mishap, serveFolder, type WebServer } from "../../tools/test/web-server";

const folder = mkdtempSync("built/test-");
const content = Buffer.from(Array.from({ length: 50_000 }, (_, i) => i % 251));
for (const name of ["one.webp", "two.webp"]) writeFileSync(`${folder}/${name}`, content);
afterAll(() => rmSync(folder, { recursive: true }));

let server: WebServer;
afterEach(() => server.close());

const serve = async (conditions: Conditions): Promise<void> => {
  server = await serveFolder(folder, conditions);
};
const ask = async (name: string, patience?: number): Promise<string> => {
  const answer = await fetch(server.address + name, { signal: patience ? AbortSignal.timeout(patience) : null });
  if (!answer.ok) return `${answer.status}`;
  return Buffer.from(await answer.arrayBuffer()).equals(content) ? "whole" : "another";
};

test("all files share a slow line, and none is there before its delay", async () => {
  await serve({ line: { mbit: 2, delay: 40 } });
  const start = performance.now();
  const ends = await Promise.all(["one.webp", "two.webp"].map(async (name) => [await ask(name), performance.now()]));
  // 100,000 bytes with 250,000 of them a second
  const passed = performance.now() - start;
  expect(ends.map(([outcome]) => outcome)).toEqual(["whole", "whole"]);
  expect(passed).toBeGreaterThan(430);
  // they take turns, so that neither is there at half of the time, even if a busy machine asks for one a little later
  expect(Math.min(...ends.map(([, end]) => Number(end))) - start).toBeGreaterThan(300);
  expect(new Set(server.asked)).toEqual(
    new Set(["/one.webp", "/two.webp"].map((path) => ({ path, bytes: content.length }))),
  );
});

test.each<[Mishap, string]>([
  ["is busy", "503"],
  ["stays silent", "TimeoutError"],
  ["gets stuck", "TimeoutError"],
  ["breaks off", "TypeError"],
])("a server that %s once answers the next time", async (mishap, outcome) => {
  await serve({ mishap: (path, time) => path === "/one.webp" && time === 1 && mishap });
  // a busy machine needs its time for an answer that does come
  const first = ask("one.webp", outcome === "TimeoutError" ? 500 : undefined).catch(({ name }) => name);
  expect(await ask("two.webp")).toBe("whole");
  expect(await first).toBe(outcome);
  expect(await ask("one.webp")).toBe("whole");
});
