import { afterEach, expect, test, vi } from "vitest";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Files are brought by the clock that was there when the page began. */
async function open(): Promise<typeof import("#engine/page/files")> {
  vi.useFakeTimers();
  vi.resetModules();
  return import("#engine/page/files");
}

/** A line on which each answer takes so many milliseconds, or never comes. */
function answerAfter(delayOf: (address: string) => number): Map<string, number> {
  const asked = new Map<string, number>();
  vi.stubGlobal("document", { body: { toggleAttribute() {} } });
  vi.stubGlobal("fetch", (address: string, { signal }: RequestInit) => {
    asked.set(address, (asked.get(address) ?? 0) + 1);
    return new Promise((resolve, reject) => {
      signal?.addEventListener("abort", () => reject(signal.reason));
      const delay = delayOf(address);
      if (delay < Number.POSITIVE_INFINITY) setTimeout(() => resolve(new Response(address)), delay);
    });
  });
  return asked;
}

const addresses = Array.from({ length: 12 }, (_, i) => `file ${i}`);

test("where every answer takes four seconds, all files come, and none is asked for twice", async () => {
  const { bring } = await open();
  const asked = answerAfter((address) => 4000 + 5 * addresses.indexOf(address));
  const files = Promise.all(addresses.map((address) => bring(address, (file) => file.text())));
  await vi.advanceTimersByTimeAsync(20_000);
  expect([...asked.values()]).toEqual(addresses.map(() => 1));
  expect(await files).toEqual(addresses);
});

test("what an outage has swallowed is asked for again as soon as the line is back", async () => {
  const { bring } = await open();
  const back = performance.now() + 12_000;
  const asked = answerAfter(() => (performance.now() < back ? Number.POSITIVE_INFINITY : 100));
  const file = bring("lost", (file) => file.text());
  await vi.advanceTimersByTimeAsync(12_000);
  expect(asked.get("lost")).toBe(2);
  void bring("first after it", (file) => file.text());
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked.get("lost")).toBe(3);
  expect(await file).toBe("lost");
});
