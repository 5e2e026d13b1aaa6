import { C } from "../../hand/tokens";
import type { Draw, Figure, Joint, Move, Part, Stance } from "../figure";
import { leading } from "../lords";

const GOLD = "#e9b23c";
const SHADE = "#b0761f";
const PALE = "#f8dc8a";
const SNOUT = "#f0a07a";
const RED = "#c8392a";

const far = "#c9922c";

const leg = (x: number): Joint => ({ parent: "body", x, y: -30 });
const foot =
  (color: string): Draw =>
  (fig) =>
    fig.p("M-11 -8H11L9 20H-9Z", color, { k: 3, s: SHADE }).p("M-10 18H10V30H-10Z", "#7a4a1c", { k: 2 });

const trunk: Draw = (fig) =>
  fig
    .p("M-66 -58C-70 -100 -24 -112 8 -110C50 -108 68 -84 64 -56C60 -28 30 -20 -2 -20C-38 -20 -64 -28 -66 -58Z", GOLD, {
      k: 12,
      s: SHADE,
    })
    .f("M-44 -84Q-30 -102 -4 -102Q-24 -90 -34 -74Z", PALE, 0.9)
    .l("M-30 -30Q0 -22 30 -32", 3, SHADE);

/** A coin hangs on his side, as if he needed one more. */
const sash: Draw = (fig) =>
  fig
    .p("M-24 -108Q-10 -112 6 -110Q18 -66 6 -20Q-8 -19 -20 -21Q-6 -66 -24 -108Z", RED, { k: 5 })
    .p(fig.e(-2, -62, 20), C.goldLight, { k: 5, s: C.gold })
    .l(fig.e(-2, -62, 14), 2.6, C.goldDeep)
    .p("M-8 -68H4V-56H-8Z", RED, { k: 1, w: 2.4 });

const eyes = {
  merry: (fig) =>
    fig
      .f(fig.e(-4, -4, 5, 6.6), C.ink)
      .f(fig.e(24, -6, 4.6, 6.2), C.ink)
      .f(fig.e(-2, -7, 2), "#fff")
      .f(fig.e(26, -9, 1.8), "#fff")
      .l("M8 18Q16 25 26 17", 3.2, "#8a4416"),
  cheeky: (fig) =>
    fig
      .l("M-11 -3q7 -8 13 0M19 -5q6 -8 12 0", 4.2)
      .f("M7 16Q17 20 28 15Q27 28 17 29Q8 27 7 16Z", "#8a2a22")
      .f("M12 24Q18 20 24 23Q22 29 17 29Q13 28 12 24Z", "#ff9a84"),
  dizzy: (fig) => fig.l("M-10 -10l12 11M2 -10l-12 11M19 -12l11 11M30 -12l-11 11", 4).l("M8 20q5 -5 9 0t9 0", 3.2),
} satisfies Record<string, Draw>;

const head: Draw = (fig) =>
  fig
    .p("M-38 4C-42 -30 -16 -42 8 -42C36 -42 46 -24 44 -2C42 24 24 34 4 34C-18 34 -36 26 -38 4Z", GOLD, {
      k: 8,
      s: SHADE,
    })
    .f("M-24 -22Q-12 -36 6 -35Q-10 -26 -16 -14Z", PALE, 0.9)
    .f(fig.e(-14, 12, 7, 4.6), "#e0684a", 0.5);
const snout: Draw = (fig) =>
  fig
    .p("M22 2Q26 -8 40 -8Q56 -7 56 5Q55 18 40 18Q24 17 22 2Z", SNOUT, { k: 4 })
    .f(fig.e(35, 5, 3, 5), "#8a3f2a")
    .f(fig.e(47, 5, 2.8, 4.6), "#8a3f2a");

const ear =
  (color: string): Draw =>
  (fig) =>
    fig
      .p("M-10 4Q-24 -18 -14 -34Q8 -30 14 -6Q4 8 -10 4Z", color, { k: 4, s: SHADE })
      .f("M-6 -2Q-14 -14 -9 -24Q2 -20 5 -8Z", SNOUT);

/** An ingot for a hat, and a sack that never gets empty. */
const ingot: Draw = (fig) =>
  fig
    .p("M-40 -30Q-38 -12 -26 -4H26Q38 -12 40 -30Q26 -22 16 -20Q0 -26 -16 -20Q-26 -22 -40 -30Z", C.goldLight, {
      k: 5,
      s: C.gold,
    })
    .p("M-17 -19Q-14 -42 0 -42Q14 -42 17 -19Q0 -12 -17 -19Z", PALE, { k: 4, s: C.gold })
    .f(fig.e(-6, -32, 4, 5), "#fff", 0.8);
const sack: Draw = (fig) =>
  fig
    .p("M-10 -34L-20 -52L-6 -46L2 -56L10 -46L24 -50L14 -34Z", "#8a5f3a", { k: 3 })
    .p("M-12 -36H16Q44 -18 42 10Q34 28 2 28Q-32 28 -40 10Q-42 -18 -12 -36Z", "#a8743f", { k: 8 })
    .l("M-13 -35H17", 6, RED)
    .p(fig.e(2, -3, 15), C.goldLight, { k: 3, s: C.gold })
    .p("M-4 -9H8V3H-4Z", "#5f3a1c", { k: 0, w: 0 });

const four = (foreF: number, foreB: number, hindF: number, hindB: number): Stance => ({ foreF, foreB, hindF, hindB });
const rest: Stance = { body: 0, "body.y": 0, "body.x": 0, "body.tall": 1, head: 0, tail: 0, ...four(0, 0, 0, 0) };

const idle: Move = {
  length: 1.2,
  loop: true,
  keys: [
    [0, { "body.tall": 1, head: 0, tail: -12 }],
    [0.25, { tail: 14 }],
    [0.5, { "body.tall": 1.05, head: -4, tail: -12 }],
    [0.75, { tail: 14 }],
  ],
};

/** Trots on tiptoe, and everything on him jingles. */
const trot: Move = {
  length: 0.42,
  loop: true,
  keys: [
    [0, { "body.y": 8, body: 4, "body.tall": 1.05, head: -5, tail: -16, ...four(38, -30, -30, 38) }],
    [0.25, { "body.y": -2, "body.tall": 0.94, head: 3 }],
    [0.5, { "body.y": 8, body: -4, "body.tall": 1.05, head: -5, tail: 16, ...four(-30, 38, 38, -30) }],
    [0.75, { "body.y": -2, "body.tall": 0.94, head: 3 }],
  ],
};

/** Shows the hero his back, and what he thinks of him. */
const shake: Move = {
  length: 0.8,
  loop: true,
  keys: [
    [0, { body: -12, "body.y": 4, head: 16, tail: -30, ...four(16, 22, 8, 14) }],
    [0.125, { body: -8, "body.x": 5, tail: 30 }],
    [0.25, { body: -15, "body.x": -5, tail: -30 }],
    [0.375, { body: -8, "body.x": 5, tail: 30 }],
    [0.5, { body: -14, "body.x": -5, "body.y": 12, head: 20, tail: -30 }],
    [0.625, { body: -8, "body.x": 5, tail: 30 }],
    [0.75, { body: -15, "body.x": -5, "body.y": 4, tail: -30 }],
    [0.875, { body: -8, "body.x": 5, tail: 30 }],
  ],
  looks: { eyes: [[0, "cheeky"]] },
};

const fall: Move = {
  length: 0.7,
  stays: true,
  keys: [
    [0, { ...rest, root: 0, "root.y": 0, "root.x": 0 }],
    [0.24, { "body.y": 30, body: 20, head: 14, ...four(50, 30, -40, -20) }, "cubicOut"],
    [
      0.6,
      { root: 180, "root.y": 124, "root.x": 0, body: 0, "body.y": 0, head: -10, ...four(20, -14, 16, -20) },
      "quadIn",
    ],
    [0.74, { "root.y": 136, "body.tall": 1.06, ...four(-18, 22, -20, 18) }, "quadOut"],
    [1, { root: 180, "root.y": 124, "body.tall": 1, ...four(6, -8, 8, -6) }, "quadIn"],
  ],
  looks: { eyes: [[0, "dizzy"]] },
};

const pig = (scale: number, riches: readonly Part[], style?: Figure["style"]): Figure => ({
  scale,
  joints: {
    root: { x: 0, y: 0 },
    body: { parent: "root", x: 0, y: -30 },
    hindB: leg(-28),
    foreB: leg(40),
    hindF: leg(-42),
    foreF: leg(26),
    tail: { parent: "body", x: -64, y: -72 },
    head: { parent: "body", x: 50, y: -84 },
    earF: {
      parent: "head",
      x: 28,
      y: -118,
      swings: { to: 110, length: 30, stiffness: 200, damping: 9, hold: 1, most: 40 },
    },
    earB: {
      parent: "head",
      x: 66,
      y: -120,
      swings: { to: 80, length: 30, stiffness: 200, damping: 9, hold: 1, most: 40 },
    },
    sack: {
      parent: "body",
      x: -26,
      y: -112,
      swings: { to: 100, length: 60, stiffness: 220, damping: 9, hold: 1, most: 20 },
    },
  },
  parts: [
    {
      name: "tail",
      joint: "tail",
      draw: (fig) =>
        fig.p("M6 -6C-12 -10 -20 0 -14 8C-8 14 0 8 -4 3C-8 6 -10 2 -6 0C0 -2 6 2 6 6Z", GOLD, { k: 2, s: SHADE }),
    },
    { name: "hindB", joint: "hindB", draw: foot(far) },
    { name: "foreB", joint: "foreB", draw: foot(far) },
    { name: "trunk", joint: "body", from: [0, 30], draw: trunk },
    { name: "sash", joint: "body", from: [0, 30], draw: sash, inside: true },
    ...riches.filter(({ joint }) => joint === "sack"),
    { name: "hindF", joint: "hindF", draw: foot(GOLD) },
    { name: "foreF", joint: "foreF", draw: foot(GOLD) },
    { name: "earB", joint: "earB", draw: ear(far) },
    { name: "head", joint: "head", from: [8, 0], draw: head },
    { name: "eyes", joint: "head", from: [8, 0], draw: eyes, inside: true },
    { name: "snout", joint: "head", from: [8, 0], draw: snout },
    { name: "earF", joint: "earF", draw: ear(GOLD) },
    ...riches.filter(({ joint }) => joint !== "sack"),
  ],
  moves: { idle, walk: trot, shake, fall, xz: trot },
  ...(style && { style }),
});

/** Swallowed somebody's savings. */
export const goldPig: Figure = pig(1.2, []);

/** Swallowed a bank. */
export const treasurePig: Figure = pig(
  1.5,
  [
    { name: "sack", joint: "sack", draw: sack },
    { name: "ingot", joint: "head", from: [10, -36], draw: ingot },
  ],
  leading,
);
