import type { Art } from "../../../../../art/hand/picture";
import { glow, streak } from "../../../../../art/hand/strokes";
import { drawn, hooded } from "../../../../../art/icons/motifs";
import { centred } from "../../../../../art/strikes/picture";

const BLUE = "#8fd0ff";

/** Sparks that jump around it. */
const sparks = [
  "M-62 -30L-46 -38L-50 -22L-34 -30",
  "M50 -44L62 -30L48 -26L60 -10",
  "M-58 34L-44 26L-48 42L-36 36",
  "M40 30L54 26L48 42L62 38",
];

/** A hooded figure that is half lightning; it leans into its dash, and no two pictures have the same sparks. */
const phantom = (lean: number, first: number): string =>
  [
    glow(0, 0, 96, 96, BLUE, 0.9),
    `<g transform="rotate(${lean}) scale(1.25)">${drawn((f) => hooded(f, "#7fb6e6", "#fff"), { rim: 4, rimColor: "#f4fdff" })}</g>`,
    ...[0, 1, 2].map((i) => streak(sparks[(first + i) % sparks.length] ?? "", "#fff", 5)),
  ].join("");

const phantoms: Art = {
  atlas: "phantoms",
  pictures: {
    phantom_1: centred(phantom(8, 0), 200),
    phantom_2: centred(phantom(16, 1), 200),
    phantom_3: centred(phantom(24, 2), 200),
  },
};

export default phantoms;
