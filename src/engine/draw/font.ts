export type FontName = "sans" | "brush";

/** What the font step has read from a font file; lengths in the file's own units. */
export interface FontWidths {
  units: number;
  /** Width of every character that is not listed. */
  default: number;
  widths: Record<string, number>;
}

const fonts = new Map<string, FontWidths>();

/** Tells the engine how wide all characters are, so that text is as long without a screen as on the page. */
export function setFontWidths(made: Record<string, FontWidths>): void {
  for (const [name, font] of Object.entries(made)) fonts.set(name, font);
}

/** A character's width as a share of the font's size. */
export function widthOf(font: FontName, character: string): number {
  const known = fonts.get(font);
  if (known) return (known.widths[character] ?? known.default) / known.units;
  return character < "\u0250" ? 0.6 : 1;
}
