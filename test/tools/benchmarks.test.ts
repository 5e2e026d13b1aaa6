import { spawnSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { build } from "vite";
import { afterAll, beforeAll, expect, test } from "vitest";

const folder = mkdtempSync("built/test-");
beforeAll(async () => {
  await build({ logLevel: "error", build: { ssr: "test/tools/sampleBenchmarks.ts", outDir: folder } });
});
afterAll(() => rmSync(folder, { recursive: true }));

const run = (...words: string[]) => {
  const { status, stdout } = spawnSync(process.execPath, [`${folder}/sampleBenchmarks.js`, ...words], {
    encoding: "utf8",
  });
  return { status, lines: stdout.trim().split("\n") };
};

test("benchmarks end well if all of them hold their limits", () => {
  const { status, lines } = run("good", "last");
  expect(lines.at(-1)).toBe("All is well");
  expect(status).toBe(0);
});

test("whatever is too much or has no figure is named at the end, and the others are measured all the same", () => {
  const { status, lines } = run();
  expect(status).toBe(1);
  expect(lines.at(-1)).toBe("Missing or too much: large, odd, broken, dead, endless");
  const summary = lines.slice(lines.indexOf("") + 1, -2).map((line) => line.replaceAll(/ +/g, " "));
  expect(summary).toEqual([
    expect.stringMatching(/^good \d\.\d\d ms limit 5$/),
    expect.stringMatching(/^ \d+\.\d\d ms limit 999 the worst frame in a hundred$/),
    "large 5.10 s limit 5 TOO MUCH",
    "odd NaN s limit 5 TOO MUCH",
    "broken MISSING: Error: the line broke",
    "dead MISSING: it ended with code 0",
    "endless MISSING: it ended with code 13",
    "last 1.00 s limit 5",
  ]);
});

test("a benchmark that nobody knows is an error", () => {
  expect(run("nobody").status).toBe(1);
});
