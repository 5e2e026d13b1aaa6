import { stepping } from "../beasts";
import { inSeconds, type Move, type Stance } from "../figure";

export const rest: Stance = {
  "body.x": 0,
  "body.y": 0,
  "body.scaleY": 1,
  "body.scaleX": 1,
  body: 0,
  head: 0,
  ...stepping([0, 0, 0, 0], [0, 0, 0, 0]),
};
export const crouched: Stance = { "body.y": -26, ...stepping([34, 42, 40, 46], [-62, -70, -76, -82]) };

/** Prowls: the shoulders roll, the head stays where the hero is. */
const prowl: Move = {
  length: 1.08,
  loop: true,
  keys: [
    [0, { "body.y": -6, body: 4, head: -7, "head.y": 0, ...stepping([42, -20, -14, 34], [-30, -12, -22, -50]) }],
    [0.14, { "body.y": -10 }],
    [0.25, { "body.y": 2, body: 0, head: -2, "head.y": -5, ...stepping([18, 10, 12, -4], [-8, -64, -30, -20]) }],
    [0.5, { "body.y": -6, body: -3, head: 4, "head.y": 0, ...stepping([-20, 42, 34, -14], [-12, -30, -50, -22]) }],
    [0.64, { "body.y": -10 }],
    [0.75, { "body.y": 2, body: 1, head: 0, "head.y": -5, ...stepping([10, 18, -4, 12], [-64, -8, -20, -30]) }],
  ],
};

const breathe: Move = {
  length: 1.6,
  loop: true,
  keys: [
    [0, { "body.scaleY": 1, head: 0, "head.y": 0 }],
    [0.5, { "body.scaleY": 1.04, head: -5, "head.y": -3 }],
  ],
};

/** Howls at a moon that only he sees, and snaps at the hero. */
const howl = inSeconds({
  length: 2.5,
  stays: true,
  keys: [
    [0, rest],
    [0.34, { ...crouched, "body.y": -16, body: -8, head: -18, "body.scaleY": 0.95 }, "cubicOut"],
    [0.34, stepping([20, 26, 24, 30], [-40, -46, -50, -54]), "cubicOut"],
    [0.85, { "body.y": 2, "body.x": -10, body: 14, head: 50, "head.y": 8, "body.scaleY": 1.05 }, "backOut"],
    [0.85, stepping([8, 0, 22, 30], [-6, -2, -52, -58]), "backOut"],
    [1.05, { body: 16, head: 54 }],
    [1.25, { body: 14, head: 49 }],
    [1.45, { body: 17, head: 55 }],
    [1.65, { body: 14, head: 50 }],
    [1.8, { body: 17, head: 54, "head.y": 8 }],
    [2.08, { ...crouched, "body.x": -22, body: -4, head: 12, "head.y": 0, "body.scaleY": 0.95 }],
    [2.28, { "body.x": 26, "body.y": 4, body: 6, head: -16, "body.scaleY": 1, "body.scaleX": 1.05 }, "cubicIn"],
    [2.28, stepping([40, 26, -34, -26], [-6, -4, -10, -8]), "cubicIn"],
    [2.45, { "body.x": 28, "body.y": -4, body: 0, head: -8, "body.scaleX": 1 }],
  ],
  looks: {
    head: [
      [0, "snarl"],
      [0.6, "open"],
      [1.95, "snarl"],
      [2.18, "open"],
      [2.42, "snarl"],
    ],
  },
});

/** Nothing on four legs is faster. */
const race: Move = {
  length: 0.46,
  loop: true,
  keys: [
    [0, { "body.y": 14, body: 3, "body.scaleX": 1.06, head: -4, ...stepping([56, 44, -54, -42], [-14, -8, -28, -20]) }],
    [0.25, { "body.y": 0, body: -8, "body.scaleX": 1, head: 8, ...stepping([4, -12, -14, 4], [4, -12, -56, -48]) }],
    [
      0.5,
      { "body.y": 6, body: -3, "body.scaleX": 0.92, head: 4, ...stepping([-48, -38, 46, 36], [-46, -54, -22, -14]) },
    ],
    [0.75, { "body.y": -2, body: 9, "body.scaleX": 0.98, head: -7, ...stepping([8, 20, 6, -8], [-62, -48, 2, -10]) }],
  ],
  looks: { head: [[0, "open"]] },
};

const bite = inSeconds({
  length: 1.1,
  keys: [
    [0, rest],
    [0.45, { ...crouched, "body.x": -22, body: -8, head: 16 }, "cubicOut"],
    [0.68, { ...crouched, "body.x": -26, "body.y": -29, body: -9, head: 20 }],
    [
      0.825,
      { "body.x": 30, "body.y": 26, body: 18, head: -20, ...stepping([62, 46, -54, -44], [8, 4, -6, -10]) },
      "cubicIn",
    ],
    [0.94, { "body.x": 34, "body.y": -4, body: -8, head: 4, ...stepping([24, 10, -20, -8], [-10, -12, -30, -34]) }],
    [1.1, rest, "cubicInOut"],
  ],
  looks: {
    head: [
      [0, "snarl"],
      [0.5, "open"],
      [0.9, "snarl"],
    ],
  },
  events: [{ at: 0.825, name: "fire" }],
});

/** Leaps in from far away, slides to a halt, and lets everybody know whose night this is. */
const enter = inSeconds({
  length: 2.1,
  keys: [
    [0, { ...rest, "root.x": -560, "root.y": 380, body: 16, head: -10, "body.scaleX": 1.08 }],
    [0, stepping([64, 50, -60, -48], [-10, -6, -20, -14])],
    [0.34, { "root.x": -90, "root.y": 0, body: -14, head: 12, "body.scaleX": 1, "body.y": 0 }, "quadIn"],
    [0.34, stepping([30, 16, -10, 4], [-8, -6, -40, -44]), "quadIn"],
    [0.44, { ...crouched, "body.y": -34, "body.scaleY": 0.84, body: -8, head: 8 }, "quadOut"],
    [0.6, { "root.x": 0, "body.scaleY": 0.96 }, "cubicOut"],
    [0.8, { ...crouched, body: -6, head: -6, "body.scaleY": 0.95 }],
    [1.1, { "body.y": 4, "body.x": -8, body: 14, head: 48, "head.y": 8, "body.scaleY": 1.06 }, "backOut"],
    [1.1, stepping([8, 0, 22, 30], [-6, -2, -52, -58]), "backOut"],
    [1.28, { body: 17, head: 54 }],
    [1.46, { body: 14, head: 49 }],
    [1.68, { body: 16, head: 53, "head.y": 8 }],
    [2.1, { ...rest, "head.y": 0 }],
  ],
  looks: {
    head: [
      [0, "open"],
      [0.5, "snarl"],
      [0.95, "open"],
      [1.85, "snarl"],
    ],
  },
  events: [{ at: 0.34, name: "thud" }],
});

/** Gathers himself, and is gone. */
const leap = inSeconds({
  length: 0.5,
  stays: true,
  keys: [
    [0, { ...rest, "root.y": 0 }],
    [0.28, { ...crouched, "body.x": -14, body: -12, head: 10, "root.y": 0 }, "cubicOut"],
    [
      0.36,
      { "body.y": 10, body: 34, head: 8, "body.scaleX": 1.1, ...stepping([50, 40, -50, -40], [-20, -20, -10, -10]) },
    ],
    [0.36, { "root.y": 160 }, "quadIn"],
    [0.5, { "root.y": 1300, body: 40 }],
  ],
  looks: { head: [[0, "snarl"]] },
});

/** Comes down on all fours, jaws first. */
const land = inSeconds({
  length: 0.7,
  stays: true,
  keys: [
    [0, { "root.y": 900, body: -34, head: -10, ...stepping([60, 46, -40, -30], [0, 0, -20, -20]) }],
    [0.16, { "root.y": 0, body: -14 }],
    [0.24, { ...crouched, body: -4, head: 8, "body.scaleY": 0.88, "root.y": 0 }, "quadOut"],
    [0.7, { ...rest, "root.y": 0 }],
  ],
  looks: { head: [[0, "open"]] },
  events: [{ at: 0.16, name: "thud" }],
});

export const wolfKingMoves = {
  xz: prowl,
  qs: howl,
  dj: breathe,
  cz: race,
  sf: bite,
  ty: leap,
  lx: land,
  cx: enter,
} satisfies Record<string, Move>;
