import type { Picture } from "../hand/picture";
import { C } from "../hand/tokens";
import { notch, piece, rect, shape } from "./piece";

const LENGTH = 580;
const BED = 24;
const FRAME = 14;

/** A groove in a wooden frame with a line of gold. */
const frame = piece(
  LENGTH + FRAME * 2 + 6,
  BED + FRAME * 2 + 6,
  [
    shape(notch(3, 3, LENGTH + FRAME * 2, BED + FRAME * 2, 14), "url(#wood)"),
    shape(notch(9, 9, LENGTH + FRAME * 2 - 12, BED + FRAME * 2 - 12, 11), "none", { stroke: C.gold, width: 2.2 }),
    rect(FRAME, FRAME, LENGTH + 6, BED + 6, 15, C.ink),
    rect(FRAME + 3, FRAME + 3, LENGTH, BED, 12, "#2c2530"),
  ].join(""),
);

const filling = piece(
  LENGTH,
  BED,
  rect(0, 0, LENGTH, BED, BED / 2, "url(#gold)") + rect(7, 4, LENGTH - 14, 6, 3, "#fff", 0.4),
);

/** Dark towards its lower edge, so that words on it can be read. */
const dusk = `<linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#2a1d2a" stop-opacity="0"/><stop offset=".45" stop-color="#2a1d2a" stop-opacity=".8"/><stop offset="1" stop-color="#1d151f" stop-opacity=".96"/></linearGradient><rect width="16" height="300" fill="url(#dusk)"/>`;

export const loadingBar: Record<string, Picture> = {
  bar: frame,
  filling,
  dusk: { svg: dusk, width: 16, height: 300, density: 0.5, edges: [4, 0, 4, 0] },
};
