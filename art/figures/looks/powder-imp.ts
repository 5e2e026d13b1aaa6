import type { Move } from "../figure";
import { person } from "../people";
import { impish } from "./imp";

const SKIN = "#91845e";
const WOOD = "#ba622e";
const IRON = "#555156";

/** Runs with the keg on his head, which sways more than he likes. */
const scurry: Move = {
  length: 0.4,
  loop: true,
  keys: [
    [0, { "hips.y": 3, body: -14, head: 8, armF: 92, armB: 50, keg: 7, legF: 54, legB: -50 }],
    [0.25, { "hips.y": -2, body: -12, legF: 4, legB: -6, "legF.scaleY": 1, "legB.scaleY": 0.74 }],
    [0.5, { "hips.y": 3, body: -14, head: 6, armF: 40, armB: 96, keg: -7, legF: -50, legB: 54 }],
    [0.75, { "hips.y": -2, body: -12, legF: -6, legB: 4, "legF.scaleY": 0.74, "legB.scaleY": 1 }],
  ],
};

/** Stops, trembles, and the keg swells. */
const burst: Move = {
  length: 0.8,
  keys: [
    [0, { "hips.y": 0, body: 0, armF: 70, armB: 70, keg: 0, "keg.scaleX": 1, "keg.scaleY": 1, head: 0 }],
    [0.2, { "hips.y": -6, body: 8, armF: 100, armB: 110, keg: 8, "keg.scaleX": 1.08, "keg.scaleY": 0.94, head: -8 }],
    [0.34, { "hips.y": -3, body: 5, keg: -8, "keg.scaleX": 1, "keg.scaleY": 1.1 }],
    [0.48, { "hips.y": -7, body: 8, keg: 9, "keg.scaleX": 1.16, "keg.scaleY": 1.02 }],
    [0.6, { "hips.y": -4, body: 6, keg: -7, "keg.scaleX": 1.12, "keg.scaleY": 1.16, head: -10 }],
    [0.75, { "hips.y": -8, body: 9, keg: 0, "keg.scaleX": 1.3, "keg.scaleY": 1.26, head: -12 }],
    [1, { "hips.y": -8, body: 9, keg: 0, "keg.scaleX": 1.3, "keg.scaleY": 1.26, head: -12, armF: 120, armB: 140 }],
  ],
  stays: true,
};

const stand: Move = {
  length: 1,
  loop: true,
  keys: [
    [0, { armF: 50, armB: 40, keg: 4 }],
    [0.5, { armF: 60, armB: 50, keg: -4, "body.tall": 1.03 }],
  ],
};

const hurt: Move = {
  length: 0.3,
  keys: [[0.25, { "hips.x": -6, body: 16, keg: 16, armF: 120, armB: -60 }, "cubicOut"]],
};

/** He was told to run up to the enemy and put it down. Nobody spoke of the fuse. */
export const powderImp = person({
  build: impish,
  scale: 0.94,
  skin: SKIN,
  sleeve: SKIN,
  cuff: "#544a38",
  trousers: "#793d2b",
  boots: "#3a2c26",
  joints: { keg: { parent: "body", x: 2, y: -138 } },
  trunk: (fig) =>
    fig
      .p("M-22 -76C-36 -52 -32 -34 0 -33C32 -34 36 -54 24 -76Q0 -84 -22 -76Z", SKIN, { k: 6 })
      .p("M-25 -74L-12 -80L26 -46L18 -38Z", "#793d2b", { k: 2 }),
  skirt: (fig) => fig.p("M-30 -46Q0 -34 32 -46L33 -28Q16 -20 0 -24Q-16 -19 -34 -27Z", "#793d2b", { k: 4 }),
  head: [
    {
      name: "ears",
      draw: (fig) =>
        fig
          .p("M-32 6C-52 10 -66 0 -76 -14C-58 -16 -42 -16 -32 -12Z", SKIN, { k: 3 })
          .f("M-38 0Q-54 0 -64 -9Q-50 -10 -38 -8Z", "#544a38"),
    },
    {
      name: "face",
      inside: true,
      draw: (fig) =>
        fig
          .f(fig.e(0, -1, 10.5, 12), "#fff2d6")
          .f(fig.e(27, -1, 9.5, 11.5), "#fff2d6")
          .f(fig.e(4, -3, 3.4), "#2a2320")
          .f(fig.e(28, -3, 3.4), "#2a2320")
          .l("M-12 -17Q0 -22 10 -15M19 -15Q28 -21 38 -15", 3.8)
          .p("M-4 16Q14 12 32 15L30 26Q14 29 -1 26Z", "#fff2d6", { k: 0, w: 2.4 })
          .l("M4 15V27M12 14V28M20 14V28M27 15V27", 1.8),
    },
  ],
  over: [
    {
      name: "keg",
      joint: "keg",
      draw: (fig) =>
        fig
          .l("M4 -62Q12 -78 24 -74", 4, "#e3d3ae")
          .p("M-50 2C-56 -20 -54 -44 -46 -60Q0 -70 46 -60C54 -44 56 -20 50 2Q0 12 -50 2Z", WOOD, { k: 9 })
          .l("M-28 4Q-34 -30 -26 -62M-2 7V-66M26 5Q32 -30 24 -62", 2.4, "#62331c")
          .p("M-52 -14Q0 -4 52 -14L52 -3Q0 8 -51 -3ZM-50 -56Q0 -66 50 -56L52 -45Q0 -55 -52 -45Z", IRON, { k: 2 })
          .p("M0 -46L19 -28L0 -10L-19 -28Z", "#dc3c26", { k: 2 })
          .l("M-7 -31L0 -20L8 -33M0 -38V-22", 3.4, "#fadb89"),
    },
  ],
  moves: { idle: stand, walk: scurry, strike: burst, hurt },
});
