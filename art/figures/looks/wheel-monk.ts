import { C } from "../../hand/tokens";
import type { Draw, Figure, Move } from "../figure";
import { leading, lord, stride } from "../lords";
import { person } from "../people";
import { peopleMoves } from "../people-moves";

const SKIN = "#d59767";
const SHADE = "#ac5c34";
const ROBE = "#e78531";
const SASH = "#942e1f";
const STEEL = "#d5dbd6";
const BEAD = "#4f2f24";
const BLADES = 9;

const wheel: Draw = (fig) => {
  for (let i = 0; i < BLADES; i++) {
    fig.at(0, 0, (i * 360) / BLADES, () =>
      fig
        .p("M-13 -50C-20 -78 -6 -98 26 -104C14 -88 14 -68 15 -48Z", STEEL, { k: 4, s: "#8c999a" })
        .l("M-4 -60Q-6 -80 10 -94", 2.2, "#9ba8a9"),
    );
  }
  fig
    .p(fig.e(0, 0, 56), C.gold, { k: 6 })
    .p(fig.e(0, 0, 42), SASH, { k: 4 })
    .l(fig.e(0, 0, 49), 3, C.goldDeep);
};

const ring: Draw = (fig) => {
  for (let i = 0; i < 6; i++) {
    fig.at(0, -34, i * 60, () => fig.p("M-8 -26L4 -48L12 -25Z", STEEL, { k: 2, s: "#8c999a" }));
  }
  fig
    .p(fig.e(0, -34, 30), STEEL, { k: 4, s: "#8c999a" })
    .p(fig.e(0, -34, 17), SASH, { k: 3 })
    .p("M-5 -14H5V10H-5Z", C.gold, { k: 2 });
};

const beads: readonly (readonly [x: number, y: number])[] = [
  [-26, -94],
  [-25, -80],
  [-17, -68],
  [-4, -61],
  [10, -61],
  [23, -67],
  [31, -79],
  [32, -93],
];

const robe: Draw = (fig) => {
  fig
    .p("M-38 -96Q0 -110 40 -96L46 -58Q0 -40 -45 -56Z", SKIN, { k: 9, s: SHADE })
    .l("M10 -80Q20 -72 32 -80", 3, SHADE)
    .p("M-40 -96Q-24 -106 -8 -104Q6 -74 46 -66L46 -54Q0 -38 -46 -54Z", ROBE, { k: 7 })
    .l("M-28 -98Q-18 -68 18 -52M-16 -102Q-2 -74 34 -60", 2.8, "#a64e0d");
  for (const [x, y] of beads) fig.p(fig.e(x, y, 8), BEAD, { k: 3 }).f(fig.e(x - 2.4, y - 2.8, 2), "#bc875a");
};

/** The wheel turns on by one blade a round. */
const turning = (move: Move): Move => ({
  ...move,
  keys: [...move.keys, [0, { wheel: 0 }, "linear"], [1, { wheel: -360 / BLADES }, "linear"]],
});

/** Left the monastery with its great wheel. Nine blades, and each knows its way back to him. */
export const wheelMonk: Figure = person({
  build: lord,
  scale: 1.9,
  skin: SKIN,
  sleeve: SKIN,
  cuff: SASH,
  trousers: "#7c4a30",
  boots: "#3f2f29",
  joints: { wheel: { parent: "body", x: 0, y: -142 } },
  behind: [{ name: "wheel", joint: "wheel", draw: wheel }],
  trunk: robe,
  skirt: (fig) =>
    fig
      .p("M-45 -58Q0 -42 46 -58L54 -22Q28 -10 2 -16Q-26 -10 -53 -21Z", ROBE, { k: 7 })
      .l("M-22 -46L-27 -16M22 -46L28 -16", 2.8, "#a64e0d")
      .p("M-46 -62Q0 -44 47 -62L48 -48Q0 -30 -47 -47Z", SASH, { k: 3 })
      .p("M10 -42L24 -44L30 -8L15 -6Z", SASH, { k: 3 }),
  head: [
    {
      name: "face",
      inside: true,
      draw: (fig) =>
        fig
          .f("M-24 10Q4 4 37 8Q34 28 6 30Q-18 28 -24 10Z", "#634336", 0.45)
          .f("M-10 -8L12 -2Q8 7 0 7Q-9 5 -10 -8ZM39 -8L19 -2Q21 7 29 6Q38 4 39 -8Z", "#fff2d6")
          .f(fig.e(5, 0, 4, 4.8), "#2a2320")
          .f(fig.e(26, 0, 3.7, 4.8), "#2a2320")
          .l("M-13 -14L13 -4M41 -13L19 -4", 7)
          .l("M5 18Q16 12 27 18", 3.6)
          .l("M13 4Q20 8 14 11", 2.6, SHADE),
    },
    {
      name: "scars",
      draw: (fig) => {
        for (const [x, y] of [
          [0, -34],
          [14, -35],
          [27, -31],
          [4, -25],
          [20, -26],
        ] as const) {
          fig.f(fig.e(x, y, 3), SHADE);
        }
        fig
          .p("M-36 -8C-46 4 -42 24 -31 26C-26 18 -26 6 -28 -4Z", SKIN, { k: 3, s: SHADE })
          .p(fig.e(-33, 24, 5), C.gold, {
            k: 1,
          });
      },
    },
  ],
  holds: ring,
  moves: { idle: peopleMoves.idle, walk: turning(stride), strike: turning(peopleMoves.cast) },
  style: leading,
});
