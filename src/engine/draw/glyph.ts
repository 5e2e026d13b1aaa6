import type { Texture } from "../assets/art";
import type { FontName } from "./font";

/** A letter as pixels: white, so that it takes any colour, unless it brings its own. */
export interface Glyph {
  readonly texture: Texture;
  readonly hasColors: boolean;
  /** Of its font, in pixels. */
  readonly size: number;
  readonly u0: number;
  readonly v0: number;
  readonly u1: number;
  readonly v1: number;
  /** Its box in pixels from where the letter stands on the base line. */
  readonly left: number;
  readonly bottom: number;
  readonly right: number;
  readonly top: number;
  /** Its place on the texture was given away. */
  isGone: boolean;
}

/** Draws letters for the painter; only a page can. */
export interface GlyphSource {
  /** With a rim of so many pixels it is the letter's thick shadow, otherwise the letter itself. */
  find(font: FontName, character: string, size: number, rim: number): Glyph;
}
