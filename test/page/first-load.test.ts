import { gzipSync } from "node:zlib";
import { chromium, type Response } from "playwright-core";
import { expect, inject, test } from "vitest";
import { findChromium } from "../../tools/test/chromium.mjs";

const MB = 2 ** 20;
const MOST = { all: 3 * MB, picturesAndFonts: 2.5 * MB };

/** Bytes that come over the network; servers compress what is text. */
async function sizeOf(response: Response): Promise<number> {
  const isText = /\.(html|js|css|json|txt|svg)$|\/$/.test(new URL(response.url()).pathname);
  return isText ? gzipSync(await response.body()).length : Number(await response.headerValue("content-length"));
}

test("the built game opens without complaint, and costs at most 3 MB until the first battle stands", async () => {
  const browser = await chromium.launch({ executablePath: (await findChromium()) ?? undefined });
  try {
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    const complaints: string[] = [];
    const sizes: Promise<[string, number]>[] = [];
    page.on("pageerror", (error) => complaints.push(error.message));
    page.on("console", (message) => message.type() === "error" && complaints.push(message.text()));
    page.on("response", (response) => sizes.push(sizeOf(response).then((size) => [response.url(), size])));
    await page.goto(inject("page"));
    const isBattleReady = (): boolean => {
      const { waitingLayer: overlay } = globalThis;
      return overlay?.parent?.name === "Kelm_vrin" && !overlay.active;
    };
    await page.waitForFunction(isBattleReady, undefined, { timeout: 50_000 });
    const files = await Promise.all(sizes);
    const total = (kind: RegExp): number =>
      files.reduce((sum, [address, size]) => (kind.test(address) ? sum + size : sum), 0);
    const largest = files.sort(([, a], [, b]) => b - a).slice(0, 8);
    const about = `the largest: ${largest.map((file) => file.join(" ")).join("\n")}`;
    expect(complaints).toEqual([]);
    expect(files.length).toBeGreaterThan(20);
    expect(total(/./), about).toBeLessThan(MOST.all);
    expect(total(/\.(webp|svg|woff2)$/), about).toBeLessThan(MOST.picturesAndFonts);
  } finally {
    await browser.close();
  }
});
