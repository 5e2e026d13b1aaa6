import type { Draw, Figure, Joint, Move, Part, Stance } from "./figure";
import { ribbon } from "./ribbon";

/** What makes one of the snakes: colours and a head; the body winds for all alike. */
export interface Serpent {
  scale: number;
  skin: string;
  /** End of the tail. */
  tip: string;
  /** The raised front, from its middle on the ground; the origin is there. */
  neck: Draw;
  /** The origin is where head and neck meet. */
  head: Part["draw"];
}

const LINKS = 6;

export function serpent({ scale, skin, tip, neck, head }: Serpent): Figure {
  const body = ribbon("coil", {
    parent: "root",
    x: 12,
    y: -14,
    links: Array.from({ length: LINKS }, () => 180),
    length: 21,
    widths: [32, 34, 33, 30, 25, 17, 0],
    color: skin,
    end: "point",
    tip,
  });
  const still = ([name, { parent, x, y }]: [string, Joint]): [string, Joint] => [
    name,
    { ...(parent && { parent }), x, y },
  ];
  return {
    scale,
    joints: {
      root: { x: 0, y: 0 },
      ...Object.fromEntries(Object.entries(body.joints).map(still)),
      neck: { parent: "root", x: 14, y: -16 },
      head: { parent: "neck", x: 26, y: -114 },
    },
    parts: [...body.parts, { name: "neck", joint: "neck", draw: neck }, { name: "head", joint: "head", draw: head }],
    moves: serpentMoves,
  };
}

/** Waves run down the body to its tail; `at` is where in the wave it is, from 0 to 1. */
function winding(at: number, height: number): Stance {
  return Object.fromEntries(
    Array.from({ length: LINKS }, (_, i) => {
      const wave = Math.sin((at - i * 0.22) * Math.PI * 2);
      return [`coil${i + 1}`, wave * height * (i === 0 ? 0.5 : 1)];
    }),
  );
}

const slither: Move = {
  length: 0.8,
  loop: true,
  keys: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875].map((at) => [
    at,
    { ...winding(at, 46), neck: -4 + 5 * Math.sin(at * Math.PI * 2), head: -5 * Math.sin(at * Math.PI * 2 - 0.6) },
  ]),
};

const sway: Move = {
  length: 2,
  loop: true,
  keys: [0, 0.25, 0.5, 0.75].map((at) => [
    at,
    { ...winding(0.2 + 0.08 * Math.sin(at * Math.PI * 2), 46), neck: 4 * Math.sin(at * Math.PI * 2), head: -3 },
  ]),
};

/** Rears, holds, and bites when three quarters are over. */
const bite: Move = {
  length: 0.8,
  keys: [
    [0, { ...winding(0.2, 46), neck: 0, "neck.x": 0, head: 0 }],
    [0.34, { ...winding(0.32, 50), neck: 22, "neck.x": -8, "neck.scaleY": 1.06, head: -14 }, "cubicOut"],
    [0.62, { neck: 27, "neck.x": -10, "neck.scaleY": 1.08, head: -17 }],
    [0.74, { ...winding(0.1, 26), neck: -46, "neck.x": 12, "neck.scaleY": 1.04, head: 36 }, "cubicIn"],
    [0.86, { neck: -42, "neck.x": 10, "neck.scaleY": 1, head: 34 }],
    [1, { ...winding(0.2, 46), neck: 0, "neck.x": 0, head: 0 }, "cubicInOut"],
  ],
  looks: {
    head: [
      [0, "calm"],
      [0.32, "bite"],
      [0.92, "calm"],
    ],
  },
};

const hurt: Move = {
  length: 0.3,
  keys: [
    [0, winding(0.2, 46)],
    [0.25, { ...winding(0.35, 60), neck: 26, head: 20 }, "cubicOut"],
    [1, winding(0.2, 46)],
  ],
};

const serpentMoves = { idle: sway, walk: slither, strike: bite, hurt } satisfies Record<string, Move>;
