import { type FontWidths, setFontWidths } from "#engine";

const files = import.meta.glob<string>("../built/fonts/*.woff2", { query: "?url", import: "default", eager: true });
const widths = import.meta.glob<Record<string, FontWidths>>("../built/fonts/widths.json", {
  import: "default",
  eager: true,
});

/** Where a page finds the game's fonts. */
export const fontAddresses = {
  sans: files["../built/fonts/sans.woff2"],
  brush: files["../built/fonts/brush.woff2"],
};

/** Lets the game measure its texts. */
export function registerFonts(): void {
  for (const made of Object.values(widths)) setFontWidths(made);
}
