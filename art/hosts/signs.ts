import { written } from "../hand/brush";
import type { Fig } from "../hand/fig";
import { at } from "../hand/strokes";
import { C } from "../hand/tokens";
import { drawn } from "../icons/motifs";

// What a host offers for the game: to send it to others, and to find it again in its side bar or on the desktop.

export const TILES = ["#7fb6dc", "#7fcfae", "#e8b14a", "#c79be6", "#8fd0b4", "#f0a07a"];

/** The game's sign, as it lies on a desktop. */
export const seal = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    size / 60,
    [
      `<rect x="-30" y="-30" width="60" height="60" rx="13" fill="${C.cinnabar}" stroke="${C.ink}" stroke-width="4.5"/>`,
      `<rect x="-24" y="-24" width="48" height="48" rx="8" fill="none" stroke="${C.goldLight}" stroke-width="2"/>`,
      written("侠", 0, 0, 42, "#fff3dc"),
    ].join(""),
  );

const letter = (f: Fig): Fig =>
  f
    .p("M-46 -32H46V32H-46Z", "#fbf2dc", { k: 6, s: C.shade })
    .l("M-43 29L-14 2M43 29L14 2", 3, "#b7a27c")
    .p("M-46 -32H46L0 12Z", "#fffaf0", { k: 3, s: C.shade });

export const invitation = drawn(letter) + seal(0, 6, 42);

const phone = (f: Fig): Fig =>
  f
    .p("M-32 -56H32Q42 -56 42 -46V46Q42 56 32 56H-32Q-42 56 -42 46V-46Q-42 -56 -32 -56Z", "#4a4456", { k: 4 })
    .f("M-33 -47H33V47H-33Z", "#a9cfd6");

export const hostSigns = {
  /** The upper right corner belongs to the dot that is lit while something waits. */
  share: drawn((f) =>
    f.at(-8, -14, 0, letter).p("M-34 50C-30 12 -8 0 16 0V-20L60 16L16 50V30C-2 28 -18 32 -34 50Z", "#d8412c", { k: 5 }),
  ),
  sidebar:
    drawn((f) => phone(f).p("M-33 -47H16V47H-33Z", "#fbf2dc", { k: 0 }).l("M-22 -34H5M-22 34H5", 7, "#b7a27c")) +
    seal(-8.5, 0, 43),
  shortcut:
    drawn((f) => {
      phone(f);
      for (const [i, color] of TILES.entries()) f.f(`M${i % 2 ? 3 : -25} ${-40 + (i >> 1) * 28}h22v22h-22Z`, color);
    }) + seal(20, 24, 58),
};
