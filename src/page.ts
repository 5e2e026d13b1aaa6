import { Page } from "#engine/page/page";
import { addressOf, registerBundles } from "./bundles";
import { firstFonts, otherFonts } from "./fonts";

/** Makes the game ready on the page's canvas: pictures, letters, sound and fingers. Its time begins with `start`. */
export async function openPage(): Promise<Page> {
  const canvas = document.querySelector("canvas");
  if (!canvas) throw new Error("The page has no canvas");
  const page = new Page(canvas, addressOf);
  if (import.meta.env.MODE !== "production") (await import("#engine/page/handle")).giveHandle(page);
  registerBundles(() => page.letters.load(otherFonts));
  await page.letters.load(firstFonts);
  return page;
}
