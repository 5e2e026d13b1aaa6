import type { Draw, Move } from "./figure";
import { peopleMoves } from "./people-moves";

interface Bow {
  wood: string;
  size: number;
}

/** Stands upright in the hand that holds it; "drawn" has an arrow on the string. */
export function bow({ wood, size }: Bow): Record<"slack" | "drawn", Draw> {
  const stave: Draw = (fig) =>
    fig
      .p("M-24 -66Q10 -54 9 0Q10 54 -24 66Q-2 46 -1 0Q-2 -46 -24 -66Z", wood, { k: 2 })
      .l("M-8 -52l6 -6M-8 52l6 6", 4, "#c99a3b")
      .p("M-3 -11H10V11H-3Z", "#4a2c20", { k: 1.5 });
  return {
    slack: (fig) => fig.at(0, 0, 0, () => stave(fig.l("M-23 -64V64", 2, "#f1e4c4")), size),
    drawn: (fig) =>
      fig.at(
        0,
        0,
        0,
        () =>
          stave(
            fig
              .l("M-23 -64L-58 0L-23 64", 2, "#f1e4c4")
              .p("M-60 -2H22V2H-60Z", "#b98a4a", { k: 0 })
              .p("M20 -8L42 0L20 8Z", "#e4e2d6", { k: 2 })
              .p("M-58 -2L-68 -9H-52L-44 -1ZM-58 2L-68 9H-52L-44 1Z", "#b8402f", { k: 0 }),
          ),
        size,
      ),
  };
}

/** Lifts the bow, draws until the string is at the cheek, and lets go when three quarters are over. */
const shoot: Move = {
  length: 0.9,
  keys: [
    [
      0,
      { "hips.x": 0, body: 0, armF: 34, handF: -62, armB: -16, "armB.x": 0, "armB.y": 0, head: 0, legF: -3, legB: 3 },
    ],
    [0.28, { body: -4, armF: 92, handF: -94, armB: 84, "armB.x": 10, "armB.y": 2, head: 0 }, "cubicOut"],
    [0.28, { legF: 16, legB: -18 }, "cubicOut"],
    [0.56, { "hips.x": -5, body: 7, armF: 88, handF: -92, armB: 40, "armB.x": 2, head: -4, legF: 20, legB: -20 }],
    [0.74, { "hips.x": -6, body: 8, armF: 88, handF: -92, armB: 36, "armB.x": 2, head: -4 }],
    [0.8, { "hips.x": 2, body: -3, armF: 96, handF: -80, armB: -30, "armB.x": -2, head: 3 }, "cubicOut"],
    [0.9, { "hips.x": 1, body: -2, armF: 92, handF: -84, armB: -38, head: 2, legF: 18, legB: -18 }],
  ],
  looks: {
    weapon: [
      [0, "slack"],
      [0.3, "drawn"],
      [0.75, "slack"],
    ],
  },
};

export const archerMoves = { ...peopleMoves, strike: shoot } satisfies Record<string, Move>;
