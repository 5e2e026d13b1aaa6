import type { Fig } from "../../hand/fig";
import { dark } from "../../hand/tokens";
import type { Figure, Move } from "../figure";
import { ribbon } from "../ribbon";

const WOOD = "#bc4c2e";
const GOLD = "#ddaa43";
const HORN = "#e3d3ae";
const FLAME = "#598fb2";
const CORE = "#9ec8d3";

const lick = (name: string, y: number, links: readonly number[], wide: number, color: string) =>
  ribbon(name, {
    parent: "mask",
    x: -22,
    y,
    links,
    length: 21,
    widths: [wide, wide * 1.1, wide * 0.8, wide * 0.5, 0],
    color,
    end: "point",
    swing: { flutter: 12, stiffness: 60, damping: 6 },
  });

const licks = [
  lick("low", -52, [200, 186, 170, 158], 26, FLAME),
  lick("high", -122, [150, 160, 172, 160], 28, FLAME),
  lick("middle", -88, [178, 170, 182, 170], 40, CORE),
];

const mask =
  (isOpen: boolean) =>
  (fig: Fig): void => {
    fig
      .p(
        "M-30 -46C-52 -56 -58 -78 -46 -94C-42 -78 -30 -72 -14 -70ZM36 -48C56 -56 64 -78 54 -94C48 -80 38 -74 22 -70Z",
        HORN,
        {
          k: 4,
        },
      )
      .p("M-42 -34Q-34 -66 4 -66Q42 -66 48 -34Q54 4 38 30L22 54Q4 66 -14 54L-32 30Q-48 4 -42 -34Z", WOOD, { k: 9 })
      .p(
        "M-36 -26C-30 -50 -6 -46 -2 -28C-14 -32 -26 -30 -36 -26ZM44 -26C40 -50 14 -48 10 -28C22 -32 34 -30 44 -26Z",
        GOLD,
        {
          k: 3,
        },
      )
      .f(fig.e(-18, -14, 12.5, 11), "#fff2d6")
      .f(fig.e(26, -14, 12, 11), "#fff2d6")
      .f(fig.e(-14, -13, 5), "#2a2320")
      .f(fig.e(28, -13, 5), "#2a2320")
      .l("M-32 -17Q-18 -28 -4 -16M12 -16Q26 -28 40 -17", 3.4)
      .p("M-4 -8L12 -8L20 12Q4 20 -12 12Z", dark(WOOD, 0.12), { k: 3 })
      .f(fig.e(4, -50, 6.5), GOLD)
      .l("M-34 8Q-28 18 -20 20M42 8Q36 18 28 20", 3, GOLD);
    if (isOpen) {
      fig
        .p("M-24 22Q4 14 32 22Q32 50 4 54Q-24 50 -24 22Z", "#2a1516", { k: 0 })
        .f("M-20 22l5 14l6 -15ZM18 21l6 15l5 -14ZM-8 53l5 -11l5 11ZM8 53l4 -10l5 8Z", HORN);
    } else {
      fig
        .p("M-24 24Q4 16 32 24Q28 42 4 44Q-20 42 -24 24Z", "#2a1516", { k: 0 })
        .f("M-20 24L-16 36L-8 22ZM16 22L24 36L28 24ZM-8 22H16V28H-8ZM-12 41l4 -8h24l4 8Q4 45 -12 41Z", HORN);
    }
  };

/** Nods its way through the air. */
const float: Move = {
  length: 1,
  loop: true,
  keys: [
    [0, { "mask.y": -6, mask: -8 }],
    [0.25, { "mask.y": 2, mask: -2 }],
    [0.5, { "mask.y": 8, mask: 5 }],
    [0.75, { "mask.y": 0, mask: -1 }],
  ],
};

/** Shrinks back, opens its mouth, and snaps. */
const snap: Move = {
  length: 0.8,
  keys: [
    [0, { "mask.x": 0, "mask.y": 0, mask: 0, "mask.scaleX": 1 }],
    [0.36, { "mask.x": -16, "mask.y": 10, mask: 18, "mask.scaleX": 0.92 }, "cubicOut"],
    [0.62, { "mask.x": -19, "mask.y": 12, mask: 22, "mask.scaleX": 0.9 }],
    [0.74, { "mask.x": 22, "mask.y": -12, mask: -20, "mask.scaleX": 1.08 }, "cubicIn"],
    [0.86, { "mask.x": 20, "mask.y": -10, mask: -16, "mask.scaleX": 1 }],
  ],
  looks: {
    mask: [
      [0, "calm"],
      [0.3, "open"],
      [0.76, "calm"],
    ],
  },
};

const hurt: Move = { length: 0.3, keys: [[0.25, { "mask.x": -12, "mask.y": 6, mask: 26 }, "cubicOut"]] };

/** A mask of the exorcists' dance. Its dancer has been gone for long; the cold in it has not. */
export const ghostMask: Figure = {
  scale: 1.06,
  joints: {
    root: { x: 0, y: 0 },
    mask: { parent: "root", x: 4, y: -84 },
    ...Object.assign({}, ...licks.map(({ joints }) => joints)),
  },
  parts: [
    ...licks.flatMap(({ parts }) => parts),
    { name: "mask", joint: "mask", draw: { calm: mask(false), open: mask(true) } },
  ],
  moves: { idle: float, walk: float, strike: snap, hurt },
};
