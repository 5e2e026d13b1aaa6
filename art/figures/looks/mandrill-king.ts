import { C } from "../../hand/tokens";
import type { Draw, Figure } from "../figure";
import { leading } from "../lords";
import { mandrill } from "./mandrill";

const BONE = "#efe4c8";

const crown: Draw = (fig) =>
  fig
    .p("M-30 -14L-46 -46L-24 -36L-20 -66L0 -42L12 -74L22 -42L42 -62L36 -34L50 -32L36 -12Q4 -30 -30 -14Z", C.gold, {
      k: 6,
    })
    .p("M-33 -8Q4 -28 38 -10L38 -20Q4 -38 -33 -18Z", C.goldDeep, { k: 2 })
    .p(fig.e(10, -34, 8), "#ea402e", { k: 3 })
    .f(fig.e(-14, -30, 4), C.jadeLight)
    .f(fig.e(30, -30, 4), C.jadeLight);

/** The banner of some mountain god; nobody has asked for it back. */
const cape: Draw = (fig) =>
  fig
    .p("M30 -6Q-10 -34 -46 -14L-98 46L-80 48L-84 68L-64 60L-60 80L-42 64L-26 78L-18 56L2 60Z", "#be291c", { k: 9 })
    .l("M-12 -10L-56 46M14 -2L-26 50", 3, "#5c1815")
    .l("M-46 -14L-98 46", 6, C.gold);

const skulls: Draw = (fig) => {
  for (const [x, y, size] of [
    [-22, -4, 0.9],
    [-4, 12, 1],
    [16, 14, 1],
    [33, 2, 0.9],
  ] as const) {
    fig.at(
      x,
      y,
      0,
      () =>
        fig
          .p("M-10 -2Q-10 -13 0 -13Q10 -13 10 -2L6 3V9H-6V3Z", BONE, { k: 3, s: "#bcad87" })
          .f(fig.e(-4, -3, 2.6), C.ink)
          .f(fig.e(4, -3, 2.6), C.ink),
      size,
    );
  }
};

const band: Draw = (fig) =>
  fig.p("M-16 22Q2 32 19 22L18 38Q2 48 -14 38Z", C.gold, { k: 3 }).f(fig.e(3, 34, 3.4), "#ea402e");

/** The mandrill who won. */
export const mandrillKing: Figure = {
  ...mandrill,
  scale: 1.88,
  joints: {
    ...mandrill.joints,
    cape: {
      parent: "body",
      x: 8,
      y: -92,
      swings: { to: 230, length: 90, stiffness: 70, damping: 7, hold: 0.5, flutter: 4, most: 50 },
    },
  },
  parts: [
    ...mandrill.parts.filter(({ name }) => name !== "armF"),
    { name: "cape", joint: "cape", draw: cape },
    { name: "skulls", joint: "head", from: [2, 22], draw: skulls },
    { name: "crown", joint: "head", from: [4, -22], draw: crown },
    ...mandrill.parts.filter(({ name }) => name === "armF"),
    { name: "band", joint: "armF", draw: band },
  ],
  style: leading,
};
