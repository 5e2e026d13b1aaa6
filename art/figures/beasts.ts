import { dark } from "../hand/tokens";
import type { Draw, Figure, Joint, Move, Part } from "./figure";

/** What makes one of the beasts: colours and a head. All run on the same four legs. */
export interface Beast {
  scale: number;
  fur: string;
  belly: string;
  paws?: string;
  /** The origin is the middle of the head. */
  head: Part["draw"];
  /** On the trunk: stripes, a mane, a saddle; the origin lies on the ground below its middle. */
  marks?: Draw;
  tail?: { joints: Record<string, Joint>; parts: readonly Part[] };
  moves?: Record<string, Move>;
  style?: Figure["style"];
}

const leg = (x: number, parent = "body"): Joint => ({ parent, x, y: -44 });
const foot = (x: number, parent: string): Joint => ({ parent, x, y: -22 });

const JOINTS: Record<string, Joint> = {
  root: { x: 0, y: 0 },
  body: { parent: "root", x: 0, y: -48 },
  hindB: leg(-36),
  hindFootB: foot(-38, "hindB"),
  foreB: leg(38),
  foreFootB: foot(38, "foreB"),
  hindF: leg(-46),
  hindFootF: foot(-48, "hindF"),
  foreF: leg(28),
  foreFootF: foot(28, "foreF"),
  head: { parent: "body", x: 44, y: -66 },
  earF: {
    parent: "head",
    x: 40,
    y: -96,
    swings: { to: 100, length: 30, stiffness: 220, damping: 12, hold: 1, most: 30 },
  },
};

const thigh =
  (fur: string, wide: number): Draw =>
  (fig) =>
    fig.p(`M${-wide} -9Q0 -17 ${wide} -9L7 22Q0 27 -8 23Z`, fur, { k: 4 });
const paw =
  (color: string): Draw =>
  (fig) =>
    fig.p("M-7 -4H7L6 14Q16 16 16 23H-7Z", color, { k: 3 });

export function beast(look: Beast): Figure {
  const { fur, belly, paws = fur } = look;
  const legs = (side: "F" | "B", tint: (color: string) => string): Part[] =>
    (["hind", "fore"] as const).flatMap((end) => [
      { name: `${end}Foot${side}`, joint: `${end}Foot${side}`, draw: paw(tint(paws)) },
      { name: `${end}${side}`, joint: `${end}${side}`, draw: thigh(tint(fur), end === "hind" ? 15 : 12) },
    ]);
  return {
    scale: look.scale,
    joints: { ...JOINTS, ...look.tail?.joints },
    parts: [
      ...(look.tail?.parts ?? []),
      ...legs("B", (color) => dark(color, 0.24)),
      {
        name: "trunk",
        joint: "body",
        from: [0, 48],
        draw: (fig) => {
          fig
            .p(
              "M-60 -46C-62 -70 -36 -76 -4 -74C26 -72 58 -78 58 -52C56 -32 30 -28 0 -28C-34 -28 -58 -28 -60 -46Z",
              fur,
              { k: 8 },
            )
            .f("M-34 -31Q6 -22 42 -34Q20 -28 0 -28Q-20 -28 -34 -31Z", belly, 0.8);
          look.marks?.(fig);
        },
      },
      ...legs("F", (color) => color),
      { name: "head", joint: "head", from: [8, -8], draw: look.head },
    ],
    moves: look.moves ?? beastMoves,
    ...(look.style && { style: look.style }),
  };
}

/** Gathers, springs, flies and lands: fore and hind legs each nearly together. */
const run: Move = {
  length: 0.5,
  loop: true,
  keys: [
    [
      0,
      {
        "body.y": 9,
        body: 2,
        "body.scaleX": 1.05,
        head: -3,
        foreF: 52,
        foreB: 40,
        foreFootF: -14,
        foreFootB: -8,
        hindF: -50,
        hindB: -40,
        hindFootF: -26,
        hindFootB: -20,
      },
    ],
    [
      0.25,
      {
        "body.y": 0,
        body: -8,
        "body.scaleX": 1,
        head: 8,
        foreF: 4,
        foreB: -12,
        foreFootF: 4,
        foreFootB: -12,
        hindF: -14,
        hindB: 4,
        hindFootF: -52,
        hindFootB: -46,
      },
    ],
    [
      0.5,
      {
        "body.y": 5,
        body: -2,
        "body.scaleX": 0.93,
        head: 4,
        foreF: -46,
        foreB: -36,
        foreFootF: -42,
        foreFootB: -50,
        hindF: 44,
        hindB: 34,
        hindFootF: -22,
        hindFootB: -14,
      },
    ],
    [
      0.75,
      {
        "body.y": -1,
        body: 8,
        "body.scaleX": 0.98,
        head: -6,
        foreF: 8,
        foreB: 20,
        foreFootF: -58,
        foreFootB: -44,
        hindF: 6,
        hindB: -8,
        hindFootF: 2,
        hindFootB: -10,
      },
    ],
  ],
};

const stand: Move = {
  length: 1.2,
  loop: true,
  keys: [
    [0, { "body.scaleY": 1, head: 0 }],
    [0.5, { "body.scaleY": 1.04, head: -4 }],
  ],
};

/** Crouches, and leaps at whoever stands before it when three quarters are over. */
const leap: Move = {
  length: 0.8,
  keys: [
    [
      0,
      {
        "body.x": 0,
        "body.y": 0,
        body: 0,
        head: 0,
        foreF: 0,
        foreB: 0,
        hindF: 0,
        hindB: 0,
        foreFootF: 0,
        foreFootB: 0,
        hindFootF: 0,
        hindFootB: 0,
      },
    ],
    [
      0.36,
      {
        "body.x": -14,
        "body.y": -12,
        body: -9,
        head: 12,
        foreF: 30,
        foreB: 38,
        foreFootF: -30,
        foreFootB: -36,
        hindF: 34,
        hindB: 40,
        hindFootF: -54,
        hindFootB: -58,
      },
      "cubicOut",
    ],
    [
      0.6,
      {
        "body.x": -18,
        "body.y": -14,
        body: -11,
        head: 15,
        foreF: 32,
        foreB: 40,
        hindF: 38,
        hindB: 44,
        hindFootF: -58,
        hindFootB: -62,
      },
    ],
    [
      0.76,
      {
        "body.x": 20,
        "body.y": 20,
        body: 20,
        head: -16,
        foreF: 62,
        foreB: 48,
        foreFootF: 12,
        foreFootB: 4,
        hindF: -54,
        hindB: -44,
        hindFootF: -6,
        hindFootB: -10,
      },
      "cubicIn",
    ],
    [
      0.88,
      {
        "body.x": 24,
        "body.y": 2,
        body: -9,
        head: 8,
        foreF: 24,
        foreB: 8,
        foreFootF: -4,
        foreFootB: -8,
        hindF: -22,
        hindB: -8,
        hindFootF: -30,
        hindFootB: -34,
      },
    ],
  ],
  looks: {
    head: [
      [0, "calm"],
      [0.3, "bite"],
      [0.9, "calm"],
    ],
  },
};

const hurt: Move = {
  length: 0.3,
  keys: [[0.25, { "body.x": -10, body: 12, head: 22, foreF: 28, foreB: 36 }, "cubicOut"]],
};

export const beastMoves = { idle: stand, walk: run, strike: leap, hurt } satisfies Record<string, Move>;
