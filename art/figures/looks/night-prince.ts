import type { Fig } from "../../hand/fig";
import { nightPrinceMoves } from "../boss-moves/night-prince";
import type { Draw, Figure } from "../figure";
import { prince } from "./masters";

type Point = readonly [x: number, y: number];

const BONE = "#efe6d2";
const AGED = "#b9a488";
const GRAVE = "#2c1a2c";

/** From one knuckle to the next. */
function bone(fig: Fig, [x, y]: Point, [toX, toY]: Point, width: number): void {
  const length = Math.hypot(toX - x, toY - y);
  const w = width / 2;
  fig.at(x, y, (Math.atan2(toY - y, toX - x) * 180) / Math.PI, () =>
    fig
      .p(`M4 ${-w * 0.6}H${length - 4}V${w * 0.6}H4Z`, BONE, { k: 3, s: AGED, w: 3 })
      .p(`${fig.e(0, -w * 0.5, w * 0.62)}${fig.e(0, w * 0.5, w * 0.62)}`, BONE, { k: 2, s: AGED, w: 3 }),
  );
}

function finger(fig: Fig, [base, knuckle, last, tip]: readonly [Point, Point, Point, Point]): void {
  bone(fig, base, knuckle, 25);
  bone(fig, knuckle, last, 21);
  const [x, y] = last;
  const length = Math.hypot(tip[0] - x, tip[1] - y);
  fig.at(x, y, (Math.atan2(tip[1] - y, tip[0] - x) * 180) / Math.PI, () =>
    fig.p(`M-8 -9Q${length * 0.5} -14 ${length} 0Q${length * 0.5} 8 -8 9Z`, BONE, { k: 3, s: AGED, w: 3 }),
  );
}

const hole: Draw = (fig) => fig.f(fig.e(0, 2, 128, 20), GRAVE, 0.9).f(fig.e(0, 2, 104, 13), "#140a16");

/** A hand that has lain in the ground for a long time, and is larger than a man. */
const behind: Draw = (fig) => {
  hole(fig);
  finger(fig, [
    [0, 0],
    [-2, -112],
    [0, -206],
    [8, -272],
  ]);
  finger(fig, [
    [-50, 0],
    [-72, -100],
    [-84, -186],
    [-70, -246],
  ]);
  finger(fig, [
    [52, 0],
    [74, -98],
    [90, -180],
    [80, -240],
  ]);
  finger(fig, [
    [-94, 2],
    [-134, -66],
    [-150, -128],
    [-134, -178],
  ]);
  finger(fig, [
    [96, 2],
    [140, -62],
    [158, -118],
    [146, -168],
  ]);
};

/** Closed around him. */
const before: Draw = (fig) => {
  finger(fig, [
    [-88, 6],
    [-104, -96],
    [-70, -176],
    [-16, -184],
  ]);
  finger(fig, [
    [88, 6],
    [106, -92],
    [74, -168],
    [22, -172],
  ]);
  finger(fig, [
    [-36, 10],
    [-44, -110],
    [-26, -204],
    [16, -222],
  ]);
  finger(fig, [
    [34, 10],
    [46, -104],
    [34, -194],
    [-6, -204],
  ]);
};

/** His own, when nobody is looking. */
const talon: Draw = (fig) => {
  fig.f(fig.e(2, 14, 40), "#ff4a22", 0.3);
  for (const [x, lean] of [
    [-13, 16],
    [-4, 5],
    [6, -5],
    [15, -16],
  ] as const) {
    fig.at(x, 14, lean, () => fig.p("M-5 -4Q-8 26 2 50Q8 24 6 -4Z", BONE, { k: 2, s: AGED, w: 2.4 }));
  }
  fig
    .p("M-19 2Q0 -10 21 2Q24 18 12 24Q0 28 -12 24Q-24 18 -19 2Z", "#c9a9a0", { k: 4, s: "#8a5a64", w: 2.6 })
    .l("M-10 8L-8 18M1 7V19M11 8L10 18", 2.4, "#8a2a2a");
};

/** By day he is the heir of two houses. By night he digs. */
export const nightPrince: Figure = {
  ...prince,
  joints: { ...prince.joints, grave: { parent: "root", x: 0, y: 0 } },
  parts: [
    { name: "graveHand", joint: "grave", draw: behind, waits: true },
    ...prince.parts.flatMap((part) =>
      part.name === "armB"
        ? [part, { name: "talon", joint: "armB", from: [2, 48] as const, draw: talon, waits: true }]
        : [part],
    ),
    { name: "graveGrip", joint: "grave", draw: before, waits: true },
  ],
  moves: nightPrinceMoves,
};
