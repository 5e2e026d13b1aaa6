import { dark } from "../../hand/tokens";
import { bow } from "../archery";
import { beast, beastMoves, stepping } from "../beasts";
import { SKULL, scowl } from "../faces";
import type { Move, Part } from "../figure";
import { ribbon } from "../ribbon";
import { PELT } from "./steppe-soldier";

const HORSE = "#965b37";
const MANE = "#2f2422";
const COAT = "#a57937";
const SKIN = "#d99b6c";

/** Rises and falls with the trot. */
const trot: Move = {
  length: 0.6,
  loop: true,
  way: 90,
  keys: [
    [0, { "body.y": 0, body: 1, head: 4, rider: -3, armF: 66, ...stepping([40, -24, -30, 30], [-30, -10, -14, -46]) }],
    [0.25, { "body.y": 7, body: -1, head: -3, rider: 2, armF: 74, ...stepping([10, 4, 4, -4], [-14, -54, -44, -10]) }],
    [
      0.5,
      { "body.y": 0, body: 1, head: 4, rider: -3, armF: 66, ...stepping([-24, 40, 30, -30], [-10, -30, -46, -14]) },
    ],
    [0.75, { "body.y": 7, body: -1, head: -3, rider: 2, armF: 74, ...stepping([4, 10, -4, 4], [-54, -14, -10, -44]) }],
  ],
};

const shoot: Move = {
  length: 0.9,
  keys: [
    [0, { "body.y": 0, body: 0, head: 0, rider: 0, armF: 60, handF: -76, armB: 20 }],
    [0.28, { body: -2, head: 6, rider: 3, armF: 94, handF: -94, armB: 92 }, "cubicOut"],
    [0.56, { body: 3, head: 8, rider: 14, armF: 86, handF: -92, armB: 50, ...stepping([14, 8, 8, 14]) }],
    [0.74, { body: 4, head: 8, rider: 15, armF: 86, handF: -92, armB: 46 }],
    [0.8, { body: -3, head: 2, rider: -4, armF: 98, handF: -80, armB: -20 }, "cubicOut"],
    [0.9, { body: -2, head: 2, rider: -2, armF: 94, handF: -84, armB: -26 }],
    [1, { "body.y": 0, body: 0, head: 0, rider: 0, armF: 60, handF: -76, armB: 20 }],
  ],
  looks: {
    bow: [
      [0, "slack"],
      [0.3, "drawn"],
      [0.75, "slack"],
    ],
  },
};

const arm = (name: string, color: string): Part => ({
  name,
  joint: name,
  draw: (fig) =>
    fig
      .p(fig.e(1, 40, 8), SKIN, { k: 3 })
      .p("M-9 -5Q2 -11 10 -3L14 33Q3 40 -10 34Z", color, { k: 4 })
      .l("M-9 31Q2 37 13 29", 4, PELT),
});

const rider: Part[] = [
  {
    name: "rider",
    joint: "rider",
    draw: (fig) =>
      fig
        .p("M-24 8C-26 -12 -22 -32 -18 -40Q0 -48 20 -40L24 6Q2 16 -24 8Z", COAT, { k: 6 })
        .l("M12 -42Q0 -24 2 6", 4, PELT)
        .p("M-24 -10Q0 0 24 -10L25 1Q0 11 -25 1Z", "#3a2a22", { k: 2 })
        .p("M-8 4Q14 0 20 10L24 40Q14 46 6 40Z", "#64513d", { k: 4 })
        .p("M5 34H22Q24 42 34 44Q38 52 30 53H6Z", "#3a2a22", { k: 3 }),
  },
  {
    name: "riderHead",
    joint: "riderHead",
    from: [2, -22],
    draw: (fig) =>
      fig.at(
        0,
        0,
        0,
        () => {
          fig.p(SKULL, SKIN, { s: "#b86138" });
          scowl({ stubble: "#5f3c28" })(fig);
          fig
            .p("M-40 -12L-54 26L-34 38L-22 2Z", PELT, { k: 4 })
            .p("M-40 -18C-40 -50 -12 -58 0 -90C12 -58 42 -50 42 -18Z", "#ad3c2c", { k: 6 })
            .l("M0 -80V-34M-17 -50Q-21 -42 -21 -30M17 -50Q21 -42 21 -30", 2.6, "#7c2a20")
            .p(fig.e(0, -90, 8), "#f2bd4a", { k: 3 })
            .p("M-48 -4Q-56 -14 -46 -26Q0 -44 48 -26Q58 -14 48 -4Q0 -24 -48 -4Z", PELT, { k: 5 });
        },
        0.86,
      ),
  },
];

/** Rides, shoots, and has never missed an eagle. */
export const horseArcher = beast({
  scale: 1.06,
  fur: HORSE,
  belly: dark(HORSE, 0.1),
  paws: MANE,
  joints: {
    head: { parent: "body", x: 46, y: -66 },
    rider: { parent: "body", x: -6, y: -74 },
    riderHead: { parent: "rider", x: -3, y: -118 },
    armB: { parent: "rider", x: -12, y: -108, angle: 20 },
    armF: { parent: "rider", x: 14, y: -104, angle: 60 },
    handF: { parent: "armF", x: 15, y: -64, angle: -76 },
  },
  head: (fig) =>
    fig
      .p(
        "M-22 22C-18 0 -14 -18 -8 -34L4 -52L14 -42Q24 -40 32 -26L46 -6Q48 6 38 8Q26 10 20 -4Q12 -6 12 4Q12 20 8 32Q-8 38 -22 22Z",
        HORSE,
        { k: 6 },
      )
      .p("M-4 -54L-8 -38L-20 -36L-14 -24L-26 -18L-18 -8L-30 0L-20 8L-30 18L-18 20C-12 0 -10 -14 6 -36L12 -44Z", MANE, {
        k: 3,
      })
      .f(fig.e(22, -24, 3.4, 4), "#1c1514")
      .f(fig.e(41, -1, 2), "#1c1514")
      .l("M14 -33L28 -29", 3, MANE)
      .l("M16 -12Q26 -16 36 -16M30 -32L36 6", 3, "#ad3c2c"),
  tail: ribbon("tail", {
    parent: "body",
    x: -56,
    y: -66,
    links: [200, 240, 262],
    length: 18,
    widths: [12, 20, 22, 0],
    color: MANE,
    end: "point",
  }),
  over: [
    {
      name: "saddle",
      joint: "body",
      from: [0, 48],
      draw: (fig) =>
        fig
          .p("M-34 -78Q-6 -68 20 -78L22 -46Q-6 -36 -36 -46Z", "#ad3c2c", { k: 4 })
          .l("M-35 -50Q-6 -40 21 -50", 4, "#ddaa43"),
    },
    arm("armB", dark(COAT, 0.13)),
    ...rider,
    { name: "bow", joint: "handF", draw: bow({ wood: "#773d25", size: 1.05 }) },
    arm("armF", COAT),
  ],
  moves: { ...beastMoves, walk: trot, strike: shoot },
});
