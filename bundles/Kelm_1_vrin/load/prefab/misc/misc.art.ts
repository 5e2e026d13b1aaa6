import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { pennant, stake } from "../../../../../art/scenery/props";
import { inArena, rimmed } from "../../../../Kelm_2_commonGame/parts/arenaArt";

const GLAZE = "#3b8ac6";
const CLAY = "#7b5a8c";
const LID = "#c23b2c";
const STRIPE = "#f3ead6";

const drawn = (draw: (fig: Fig) => void): string => {
  const fig = new Fig();
  draw(fig);
  return fig.svg({ out: 4 });
};

const pot = drawn((f) =>
  f
    .p("M-14 -22Q0 -28 14 -22L12 -14C32 -6 32 24 16 28Q0 33 -16 28C-32 24 -32 -6 -12 -14Z", GLAZE, { k: 7 })
    .l("M-24 4Q0 14 24 4", 4, STRIPE)
    .l("M-23 13Q0 23 23 13", 3, STRIPE)
    .p("M-17 -26Q0 -34 17 -26L15 -19Q0 -25 -15 -19Z", LID, { k: 2 }),
);

const remains = drawn((f) => f.p("M-24 14L-14 6L-6 16L4 8L12 18L22 10L26 24Q2 36 -26 26Z", CLAY, { k: 4 }));

/** Pieces that fly off. */
const shards = [
  drawn((f) => f.p("M-12 -8L8 -12L14 4L-4 12Z", GLAZE, { k: 3 }).l("M-8 0L10 -3", 3, STRIPE)),
  drawn((f) => f.p("M-9 8L-5 -10L10 -2L6 10Z", GLAZE, { k: 3 })),
  drawn((f) => f.p("M-14 -3Q0 -11 14 -3L12 4Q0 -2 -12 4Z", LID, { k: 2 })),
];

const dust = glow(0, 0, 58, 34, "#f4e6c4", 0.9, 0.6);

const misc: Art = {
  atlas: "battle",
  pictures: {
    // It may hold food: whoever is hurt finds it in any crowd.
    pot: inArena(130, 130, glow(0, 2, 62, 60, "#fff6d2", 0.95, 0.55) + rimmed(pot, 3)),
    remains: inArena(80, 90, remains),
    ...Object.fromEntries(shards.map((shard, i) => [`shard_${i}`, inArena(40, 40, shard)])),
    dust: inArena(120, 70, dust, 0.8),
    post: inArena(50, 210, drawn(stake)),
    flag: inArena(50, 110, drawn(pennant)),
  },
};

export default misc;
