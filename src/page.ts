import { assets } from "#engine";
import { Page } from "#engine/page/page";
import { addressOf, registerBundles } from "./bundles";
import { fontAddresses } from "./fonts";

/**
 * Makes the game ready on the page's canvas: pictures, letters, sound and fingers. Its time begins with `start`. The
 * bundle that is wanted first comes in beside the letters.
 */
export async function openPage(first?: string): Promise<Page> {
  const canvas = document.querySelector("canvas");
  if (!canvas) throw new Error("The page has no canvas");
  const page = new Page(canvas, addressOf);
  if (import.meta.env.MODE !== "production") (await import("#engine/page/handle")).giveHandle(page);
  registerBundles();
  // whoever opens it hears of a failure
  if (first) assets.loadBundle(first).catch(() => {});
  await page.letters.load(fontAddresses);
  return page;
}
