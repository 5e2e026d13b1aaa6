import type { Draw, Move } from "../figure";
import { person } from "../people";
import { ribbon } from "../ribbon";

const ARMOUR = "#59526d";
const EDGE = "#9991a4";
const SMOKE = "#4b6f7d";
const SOUL = "#99eccf";
const CLOTH = "#3b344a";

const halberd: Draw = (fig) =>
  fig
    .p("M-4 40L-3 -84H4L4 40Z", "#4f424f", { k: 1 })
    .p("M2 -46Q26 -44 36 -66Q40 -86 28 -104Q26 -86 4 -82Z", "#b4c2c0", { k: 4, s: "#78898c" })
    .p("M-6 -82L0 -118L7 -82Z", "#b4c2c0", { k: 2, s: "#78898c" })
    .p("M-4 -70L-18 -62L-4 -54Z", "#b4c2c0", { k: 2, s: "#78898c" });

const smoke = ribbon("smoke", {
  parent: "hips",
  x: -2,
  y: -48,
  links: [262, 244, 212, 168, 120],
  length: 17,
  widths: [44, 34, 25, 18, 12, 0],
  color: SMOKE,
  end: "point",
  swing: { stiffness: 60, damping: 7, flutter: 8, hold: 0.6 },
});

const drift: Move = {
  length: 1.1,
  loop: true,
  keys: [
    [0, { "hips.y": -4, body: -10, head: 5, armF: 26, handF: -40, armB: -30 }],
    [0.5, { "hips.y": 8, body: -5, head: -3, armF: 36, handF: -48, armB: -14 }],
  ],
};

const cut: Move = {
  length: 0.85,
  keys: [
    [0, { "hips.x": 0, "hips.y": 0, body: -6, armF: 30, handF: -44, armB: -20, head: 0 }],
    [0.34, { "hips.x": -10, "hips.y": 10, body: 14, armF: 160, handF: -116, armB: 60, head: -8 }, "cubicOut"],
    [0.62, { "hips.x": -12, "hips.y": 12, body: 18, armF: 172, handF: -122, armB: 70, head: -10 }],
    [0.74, { "hips.x": 16, "hips.y": -6, body: -24, armF: 80, handF: -160, armB: -50, head: 10 }, "cubicIn"],
    [0.86, { "hips.x": 16, "hips.y": -6, body: -24, armF: 70, handF: -146, armB: -54, head: 11 }],
    [1, { "hips.x": 0, "hips.y": 0, body: -6, armF: 30, handF: -44, armB: -20, head: 0 }, "cubicInOut"],
  ],
};

const hurt: Move = {
  length: 0.3,
  keys: [[0.25, { "hips.x": -10, body: 20, head: 10, armF: 70, armB: -60 }, "cubicOut"]],
};

/** His camp fell a hundred years ago. Nobody has told him. */
export const ghostSoldier = person({
  scale: 1.06,
  skin: "#221d2c",
  sleeve: CLOTH,
  cuff: EDGE,
  trousers: CLOTH,
  boots: CLOTH,
  floats: true,
  joints: { ...smoke.joints, hips: { parent: "root", x: 0, y: -50 } },
  behind: smoke.parts,
  trunk: (fig) =>
    fig
      .p("M-27 -82Q0 -92 27 -82L31 -50Q0 -40 -31 -50Z", ARMOUR)
      .l("M-27 -72Q0 -62 27 -72M-29 -62Q0 -52 29 -62M-12 -76V-52M4 -74V-50M18 -77V-54", 2.2, "#2b2636")
      .p("M-34 -84Q-16 -96 -8 -84L-12 -68L-36 -66Z", EDGE, { k: 3 })
      .f("M10 -66L18 -70L16 -60L22 -56L12 -50L13 -58L7 -60Z", SOUL),
  skirt: (fig) =>
    fig
      .p("M-30 -53Q0 -43 30 -53L36 -30L25 -34L18 -22L7 -30L-4 -18L-14 -30L-25 -22L-36 -32Z", ARMOUR, { k: 5 })
      .l("M-20 -46V-32M0 -44V-30M18 -46V-32", 2.2, "#2b2636"),
  head: [
    {
      name: "face",
      draw: (fig) =>
        fig
          .f("M-10 -8Q0 -14 12 -2Q4 10 -6 6Q-12 2 -10 -8ZM38 -8Q28 -12 20 -2Q28 10 34 6Q40 2 38 -8Z", SOUL)
          .f("M-5 -3Q2 -6 7 0Q2 4 -3 3ZM34 -3Q28 -5 24 0Q28 4 33 2Z", "#fff")
          .l("M4 18Q16 12 28 18", 3, SOUL),
    },
    {
      name: "helmet",
      draw: (fig) =>
        fig
          .p("M-40 -12L-60 -52L-66 -24Q-56 -6 -38 0ZM42 -12L64 -48L66 -22Q56 -6 42 0Z", EDGE, { k: 3 })
          .p(
            "M-42 30C-50 6 -46 -36 -20 -50Q2 -62 24 -50C48 -36 50 4 42 28L30 32L32 -2Q16 -18 2 -16Q-16 -18 -26 -4L-26 34Z",
            ARMOUR,
            { k: 7 },
          )
          .p("M-6 -54L2 -82L12 -54Q4 -46 -6 -54Z", EDGE, { k: 2 })
          .l("M-32 -30Q2 -48 38 -28", 3.4, EDGE)
          .l("M20 -50L14 -38L22 -30", 2.6, "#1d1826"),
    },
  ],
  holds: halberd,
  moves: { idle: drift, walk: drift, strike: cut, hurt },
});
