import type { Art } from "../../../../../art/hand/picture";
import { glow, streak } from "../../../../../art/hand/strokes";
import { blueHero, posed } from "../../../../../art/icons/motifs";
import { centred } from "../../../../../art/strikes/picture";

const BLUE = "#8fd0ff";

/** Sparks that jump around it. */
const sparks = [
  "M-62 -30L-46 -38L-50 -22L-34 -30",
  "M50 -44L62 -30L48 -26L60 -10",
  "M-58 34L-44 26L-48 42L-36 36",
  "M40 30L54 26L48 42L62 38",
];

/**
 * The hero in one of his strides; without his rim and his black line, nobody takes them for himself. No two pictures have
 * the same sparks.
 */
const phantom = (time: number, first: number): string =>
  [
    glow(0, 0, 90, 90, BLUE, 0.5),
    `<g transform="translate(-4 62) scale(.62)">${posed(blueHero, "walk", time, { out: 4, ink: "#2f74b8", inner: 2 })}</g>`,
    ...[0, 1, 2].map((i) => streak(sparks[(first + i) % sparks.length] ?? "", "#fff", 5)),
  ].join("");

const phantoms: Art = {
  atlas: "phantoms",
  pictures: {
    phantom_1: centred(phantom(0, 0), 200),
    phantom_2: centred(phantom(0.17, 1), 200),
    phantom_3: centred(phantom(0.34, 2), 200),
  },
};

export default phantoms;
