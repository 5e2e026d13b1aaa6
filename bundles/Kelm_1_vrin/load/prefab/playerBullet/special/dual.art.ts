import { skeleton } from "../../../../../../art/figures/bake";
import { greatSage } from "../../../../../../art/figures/looks/great-sage";
import { likeness } from "../../../../../../art/figures/recolored";
import { Fig } from "../../../../../../art/hand/fig";
import type { Art } from "../../../../../../art/hand/picture";
import { glow } from "../../../../../../art/hand/strokes";
import { GOLD, slash } from "../../../../../../art/strikes/blades";
import { wave } from "../../../../../../art/strikes/bursts";
import { centred } from "../../../../../../art/strikes/picture";

/** Out of light, and without a rim: nobody takes him for the hero himself. */
const sage = skeleton(
  "sage",
  { ...likeness(greatSage, "#a27a3c", "#e8c06a", "#fbe6ae", "#fff8e2"), style: { rim: 0, ink: "#9a7434" } },
  { width: 140, height: 256, density: 0.5 },
);

const cloud = new Fig()
  .p(
    "M-70 26C-100 30 -112 4 -88 -6C-92 -28 -58 -36 -46 -20C-36 -42 0 -40 6 -22C18 -40 52 -34 52 -12C74 -20 92 0 78 14C70 30 40 30 30 26C10 36 -20 34 -34 26C-46 34 -60 32 -70 26Z",
    "#ffedb4",
    { k: 9, s: "#f4b850", w: 0 },
  )
  .p("M-78 20C-104 22 -124 14 -146 -4C-140 18 -122 34 -92 34Z", "#ffedb4", { k: 4, s: "#f4b850", w: 0 })
  .l(
    "M-74 8q0 -20 20 -17q14 6 5 17q-9 7 -14 -2M-22 2q2 -22 24 -17q15 8 4 19q-10 6 -15 -3M32 8q2 -19 20 -15q12 7 3 16q-8 5 -12 -2",
    4,
    "#c9802a",
  )
  .svg({ out: 4.5, ink: "#7a4a1c" });

/** The staff turns so fast that it is a wheel. */
const whirl = [
  glow(0, 0, 210, 130, "#ffe27a", 0.5),
  ...[0, 120, 240].map((turn) => `<g transform="scale(1 .62) rotate(${turn})">${slash(90, 196, 110, GOLD)}</g>`),
  wave(200, 9, "#ffcf4a", 0.62),
].join("");

const dual: Art = {
  atlas: "dual",
  pictures: {
    ...sage.pictures,
    cloud: centred(`<g transform="translate(18 0) scale(.8)">${cloud}</g>`, 240, 90),
    sweep: { ...centred(`<g transform="scale(1 .8)">${slash(150, 260, 200, GOLD)}</g>`, 560), density: 0.4 },
    whirl: { ...centred(whirl, 440, 290), density: 0.4 },
  },
  skeletons: { ...sage.skeletons },
};

export default dual;
