import type { Move } from "./figure";

// Angles are counter-clockwise: arms and legs swing forward, the trunk leans back. A weapon goes on along its arm at
// ±180, and stands across it at −90.

/** Walks with a bob: down when a foot strikes, up when the legs pass. The hips' ends change places with the feet. */
const walk: Move = {
  length: 0.62,
  loop: true,
  keys: [
    [0, { "hips.y": -1, body: -7, "body.tall": 0.97, head: 3, armB: 36, armF: 12, handF: -66 }],
    [0, { legF: 32, legB: -32, "legF.x": 13, "legB.x": -13 }],
    [0.25, { "hips.y": 5, body: -4, "body.tall": 1.03, head: 0 }],
    [0.25, { legF: -2, legB: 10, "legF.scaleY": 1, "legB.scaleY": 0.76 }],
    [0.5, { "hips.y": -1, body: -7, "body.tall": 0.97, head: 3, armB: -30, armF: 44, handF: -74 }],
    [0.5, { legF: -32, legB: 32, "legF.x": 0, "legB.x": 0 }],
    [0.75, { "hips.y": 5, body: -4, "body.tall": 1.03, head: 0 }],
    [0.75, { legF: 10, legB: -2, "legF.scaleY": 0.76, "legB.scaleY": 1 }],
  ],
};

/** Breathes. */
const idle: Move = {
  length: 1.6,
  loop: true,
  keys: [
    [0, { "body.tall": 1, armF: 34, armB: -16, handF: -62, "head.y": 0 }],
    [0.5, { "body.tall": 1.035, armF: 30, armB: -10, handF: -58, "head.y": 0.6 }],
  ],
};

/** Draws back, holds, and strikes when three quarters are over: that is when its shot flies. */
const strike: Move = {
  length: 0.8,
  keys: [
    [0, { "hips.x": 0, "hips.y": 0, body: 0, armF: 34, handF: -62, armB: -16, head: 0 }],
    [0, { legF: -3, legB: 3 }],
    [0.34, { "hips.x": -7, "hips.y": -3, body: 13, armF: 176, handF: -122, armB: 52, head: -6 }, "cubicOut"],
    [0.34, { legF: 12, legB: -16 }, "cubicOut"],
    [0.62, { "hips.x": -9, "hips.y": -4, body: 17, armF: 186, handF: -130, armB: 58, head: -9 }],
    [0.62, { legF: 12, legB: -18 }],
    [0.74, { "hips.x": 12, "hips.y": -5, body: -20, armF: 82, handF: -166, armB: -50, head: 8 }, "cubicIn"],
    [0.74, { legF: 40, legB: -40 }, "cubicIn"],
    [0.84, { "hips.x": 13, "hips.y": -6, body: -22, armF: 62, handF: -158, armB: -56, head: 10 }, "cubicOut"],
    [0.84, { legF: 41, legB: -42 }, "cubicOut"],
  ],
};

const hurt: Move = {
  length: 0.3,
  keys: [[0.25, { "hips.x": -6, body: 18, head: 8, armF: 76, armB: -64, legF: 18, legB: -20 }, "cubicOut"]],
};

/** Tips over backwards, bounces once, and stays. `thick` is half of what lies on the ground then. */
const die = (thick: number): Move => ({
  length: 0.7,
  stays: true,
  keys: [
    [0.18, { root: -6, "root.x": 0, "root.y": 0, body: -10, head: -6, armF: 60, armB: 30, legs: 0 }, "cubicOut"],
    [0.62, { root: 84, "root.x": 30, "root.y": thick, body: 8, head: 12, armF: 150, armB: 120 }, "cubicIn"],
    [0.62, { legF: 14, legB: -12 }],
    [0.78, { root: 78, "root.y": thick + 9, head: 4, armF: 120, legF: 24 }, "cubicOut"],
    [1, { root: 87, "root.x": 28, "root.y": thick, body: 4, head: 10, armF: 140, armB: 126 }, "cubicIn"],
    [1, { legF: 8, legB: -6 }],
  ],
});

/** Rocks from one foot to the other; the ground feels it. */
const stomp: Move = {
  length: 0.86,
  loop: true,
  keys: [
    [0, { "hips.y": -4, body: -6, "body.tall": 0.95, head: 4, armF: 22, handF: -64, armB: 4 }],
    [0, { legF: 16, legB: -20, "legF.scaleY": 0.94, "legB.scaleY": 1 }],
    [0.26, { "hips.y": 5, body: 1, "body.tall": 1.03, head: 0, legF: 0, legB: 8, "legB.scaleY": 0.66 }],
    [0.5, { "hips.y": -4, body: -8, "body.tall": 0.95, head: 5, armF: 40, handF: -68, armB: -26 }],
    [0.5, { legF: -20, legB: 16, "legF.scaleY": 1, "legB.scaleY": 0.94 }],
    [0.76, { "hips.y": 5, body: 0, "body.tall": 1.03, head: 0, legF: 8, legB: 0, "legF.scaleY": 0.66 }],
  ],
};

export const peopleMoves = { idle, walk, strike, hurt, die: die(26) } satisfies Record<string, Move>;
export const giantMoves = { idle, walk: stomp, strike, hurt, die: die(50) } satisfies Record<string, Move>;
