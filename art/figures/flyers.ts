import { dark } from "../hand/tokens";
import type { Draw, Figure, Joint, Move, Part } from "./figure";

/** What makes one of those who fly: colours and a body; the wings beat for all alike. */
export interface Flyer {
  scale: number;
  wing: string;
  /** The origin is the middle of the body. */
  body: Part["draw"];
  moves?: Record<string, Move>;
  style?: Figure["style"];
}

const JOINTS: Record<string, Joint> = {
  root: { x: 0, y: 0 },
  body: { parent: "root", x: 2, y: -84 },
  wingB: { parent: "body", x: -12, y: -90 },
  tipB: { parent: "wingB", x: -48, y: -110 },
  wingF: { parent: "body", x: 16, y: -90 },
  tipF: { parent: "wingF", x: 52, y: -110 },
};

export function flyer({ scale, wing, body, moves = flyerMoves, style }: Flyer): Figure {
  const near =
    (side: 1 | -1): Draw =>
    (fig) =>
      fig.at(
        0,
        0,
        0,
        () => {
          const color = side > 0 ? wing : dark(wing, 0.1);
          fig
            .p("M-4 -7C8 -20 22 -24 38 -26L40 -14L44 8Q38 2 30 18Q20 8 0 14Z", color, { w: 0 })
            .l("M0 -4Q18 -18 37 -21M4 2Q22 -6 32 12", 2.4, dark(wing, 0.5));
        },
        side,
        1,
      );
  const far =
    (side: 1 | -1): Draw =>
    (fig) =>
      fig.at(
        0,
        0,
        0,
        () => {
          const color = side > 0 ? wing : dark(wing, 0.1);
          fig
            .p("M-4 -6Q20 -24 46 -22Q38 -8 46 8Q28 2 18 22Q14 16 6 28Q2 10 -6 8Z", color, { w: 0 })
            .l("M0 -1Q20 -16 42 -18M0 2Q12 4 17 17", 2.4, dark(wing, 0.5));
        },
        side,
        1,
      );
  return {
    scale,
    joints: JOINTS,
    parts: [
      { name: "tipB", joint: "tipB", draw: far(-1) },
      { name: "wingB", joint: "wingB", draw: near(-1) },
      { name: "tipF", joint: "tipF", draw: far(1) },
      { name: "wingF", joint: "wingF", draw: near(1) },
      { name: "body", joint: "body", draw: body },
    ],
    moves,
    ...(style && { style }),
  };
}

/** Down fast, up slowly, the tips always late. */
const fly: Move = {
  length: 0.46,
  loop: true,
  keys: [
    [0, { "body.y": -5, wingF: 34, tipF: -10, wingB: -34, tipB: 10 }],
    [0.42, { "body.y": 7, wingF: -34, tipF: 26, wingB: 34, tipB: -26 }],
    [0.7, { "body.y": 1, wingF: -6, tipF: -40, wingB: 6, tipB: 40 }],
  ],
};

const dive: Move = {
  length: 0.8,
  keys: [
    [0, { "body.x": 0, "body.y": 0, body: 0, wingF: 0, tipF: 0, wingB: 0, tipB: 0 }],
    [0.36, { "body.x": -12, "body.y": 16, body: 10, wingF: 22, tipF: -30, wingB: -22, tipB: 30 }, "cubicOut"],
    [0.62, { "body.x": -14, "body.y": 19, body: 12, wingF: 28, tipF: -34, wingB: -28, tipB: 34 }],
    [0.76, { "body.x": 22, "body.y": -30, body: -24, wingF: 66, tipF: 24, wingB: -58, tipB: -24 }, "cubicIn"],
    [0.88, { "body.x": 18, "body.y": -18, body: -8, wingF: 22, tipF: -10, wingB: -22, tipB: 10 }],
  ],
};

const hurt: Move = {
  length: 0.3,
  keys: [[0.25, { "body.x": -10, "body.y": -8, body: 16, wingF: -46, tipF: -30, wingB: 46, tipB: 30 }, "cubicOut"]],
};

const flyerMoves = { idle: fly, walk: fly, strike: dive, hurt } satisfies Record<string, Move>;
