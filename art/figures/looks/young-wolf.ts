import { youngWolfMoves } from "../boss-moves/young-wolf";
import type { Draw, Figure } from "../figure";
import { banner, wolfLord } from "./wolf-king";

const RED = "#d8402c";
const DARK = "#5c1714";

/** Two curved blades in one piece. */
const moonBlade: Draw = (fig) => {
  for (const turn of [0, 180])
    fig.at(0, 0, turn, (half) =>
      half.p("M-12 -8Q-10 -66 50 -70Q14 -46 16 -6Q6 10 -12 -8Z", RED, { k: 4 }).l("M2 -12Q6 -44 30 -58", 5, DARK),
    );
  fig.p(fig.e(0, 0, 14), "#f3e2c4", { k: 3 }).f(fig.e(0, 0, 6.5), DARK);
};

const speed: Draw = (fig) => {
  for (const [x, y, length, width] of [
    [40, -170, 190, 7],
    [-40, -146, 260, 9],
    [-60, -110, 320, 11],
    [-70, -76, 270, 8],
    [-30, -44, 230, 9],
    [20, -16, 200, 7],
  ] as const)
    fig.f(`M${x} ${y - width / 2}L${x - length} ${y}L${x} ${y + width / 2}Z`, y % 4 ? "#fff0dc" : "#ff9a5a", 0.8);
};

const son = wolfLord(
  { fur: "#46536f", mane: "#eef3f2", belly: "#8794a8", deep: "#232a3e" },
  2,
  {
    joints: { ...banner.joints, sling: { parent: "body", x: -44, y: -140 }, loose: { x: 0, y: 0 } },
    parts: [...banner.parts, { name: "sling", joint: "sling", draw: moonBlade }],
  },
  youngWolfMoves,
);

/** His father's banner, and a moon-blade of his own, which he throws with his jaws and catches again. Mostly. */
export const youngWolf: Figure = {
  ...son,
  parts: [
    { name: "speed", joint: "root", draw: speed, inside: true, waits: true },
    { name: "loose", joint: "loose", draw: moonBlade, waits: true },
    ...son.parts,
    { name: "held", joint: "head", from: [78, 26], draw: moonBlade, waits: true },
  ],
};
