import { scowl } from "../faces";
import type { Draw, Move } from "../figure";
import { person } from "../people";
import { ribbon } from "../ribbon";

const DRESS = "#81497b";
const TRIM = "#d3a553";
const SILK = "#9e2c50";
const RIB = "#5a1b30";
const HAIR = "#241f2b";

const open: Draw = (fig) =>
  fig
    .p("M-3 30V-100H3V30Z", "#4a2c20", { k: 1 })
    .p(
      "M-74 -92C-66 -134 -30 -152 0 -156C32 -152 68 -134 76 -92Q62 -101 50 -91Q38 -101 26 -90Q13 -100 0 -90Q-13 -100 -26 -90Q-38 -101 -50 -91Q-62 -101 -74 -92Z",
      SILK,
      { k: 8 },
    )
    .l(
      "M0 -154Q-44 -134 -50 -92M0 -154Q-24 -130 -26 -91M0 -154V-91M0 -154Q24 -130 26 -91M0 -154Q44 -134 50 -92",
      2.2,
      RIB,
    )
    .l("M-67 -107Q0 -134 68 -107", 3.6, TRIM)
    .p("M-4 -152H4V-167H-4Z", TRIM, { k: 1 });

const umbrella: Draw = (fig) => fig.at(0, 0, 0, open, 1.24);

/** Small steps under a long dress: she seems to float. */
const glide: Move = {
  length: 0.7,
  loop: true,
  keys: [
    [0, { "hips.y": 0, body: -3, head: 2, armF: 30, handF: -12, armB: -20, legF: 14, legB: -14 }],
    [0.25, { "hips.y": 3, body: -1, head: 0, handF: -8 }],
    [0.5, { "hips.y": 0, body: -3, head: 3, armF: 36, handF: -18, armB: -6, legF: -14, legB: 14 }],
    [0.75, { "hips.y": 3, body: -1, head: 0, handF: -22 }],
  ],
};

/** Lays the umbrella back and whirls it forward: what it has caught flies off. */
const shake: Move = {
  length: 0.9,
  keys: [
    [0, { "hips.x": 0, "hips.y": 0, body: 0, armF: 34, handF: -16, armB: -16, head: 0, "umbrella.y": 0 }],
    [0.34, { "hips.x": -6, body: 12, armF: 56, handF: -6, armB: 30, head: -6 }, "cubicOut"],
    [0.62, { "hips.x": -8, body: 15, armF: 62, handF: -4, armB: 40, head: -8, "umbrella.y": -20 }],
    [
      0.74,
      { "hips.x": 9, "hips.y": -3, body: -14, armF: 78, handF: -150, armB: -60, head: 8, "umbrella.y": -58 },
      "cubicIn",
    ],
    [0.88, { "hips.x": 9, "hips.y": -3, body: -13, armF: 74, handF: -142, armB: -64, head: 8, "umbrella.y": -58 }],
    [1, { "hips.x": 0, "hips.y": 0, body: 0, armF: 34, handF: -16, armB: -16, head: 0, "umbrella.y": 0 }, "cubicInOut"],
  ],
};

const idle: Move = {
  length: 1.8,
  loop: true,
  keys: [
    [0, { "body.tall": 1, armF: 34, handF: -16 }],
    [0.5, { "body.tall": 1.03, armF: 32, handF: -10 }],
  ],
};

const hurt: Move = {
  length: 0.3,
  keys: [
    [0, { handF: -16 }],
    [0.25, { "hips.x": -6, body: 16, head: 8, armF: 50, handF: 10, armB: -64 }, "cubicOut"],
    [1, { handF: -16 }],
  ],
};

const hair = ribbon("hair", {
  parent: "head",
  x: -20,
  y: -118,
  links: [244, 262, 268],
  length: 20,
  widths: [26, 28, 24, 0],
  color: HAIR,
  end: "point",
});

/** From the school of five poisons; her umbrella keeps the drops off herself. */
export const umbrellaLady = person({
  scale: 0.94,
  skin: "#eec8a0",
  sleeve: DRESS,
  cuff: TRIM,
  trousers: DRESS,
  boots: "#3a2233",
  joints: { ...hair.joints, umbrella: { parent: "handF", x: 25, y: -38 } },
  behind: [{ name: "umbrella", joint: "umbrella", draw: umbrella }, ...hair.parts],
  trunk: (fig) =>
    fig
      .p("M-21 -80Q0 -90 21 -80L24 -50Q0 -40 -24 -50Z", DRESS)
      .p("M-9 -87L4 -62L16 -87L9 -91H-2Z", TRIM, { k: 1 })
      .p("M-24 -60Q0 -50 24 -60L26 -48Q0 -38 -26 -48Z", "#3d2740", { k: 2 }),
  skirt: (fig) =>
    fig
      .p("M-24 -54Q0 -44 24 -54Q30 -26 42 -9Q20 0 0 -3Q-20 1 -42 -8Q-30 -26 -24 -54Z", DRESS, { k: 6 })
      .l("M-40 -12Q-20 -4 0 -8Q20 -4 40 -13", 4, TRIM)
      .l("M-8 -42Q-12 -26 -16 -10M10 -42Q14 -28 16 -10", 2.4, "#472a47"),
  head: [
    {
      name: "face",
      inside: true,
      draw: (fig) => {
        scowl({ eye: "#7e2c97" })(fig);
        fig.p("M-30 8Q4 2 38 6Q36 34 8 40Q-22 34 -30 8Z", "#4f305a", { k: 4 }).l("M-14 20Q6 26 28 18", 2, "#2f1d38");
      },
    },
    {
      name: "hair",
      draw: (fig) =>
        fig
          .p(
            "M-40 14C-52 -30 -26 -50 4 -49C34 -48 46 -28 40 0Q36 -18 22 -26Q-6 -22 -22 -8Q-28 4 -28 16Q-36 22 -40 14Z",
            HAIR,
            {
              k: 4,
            },
          )
          .p(fig.e(-22, -48, 14, 13), HAIR, { k: 4 })
          .p(fig.e(24, -48, 13, 12), HAIR, { k: 4 })
          .l("M-36 -36L-10 -60M36 -36L12 -58", 3.4, TRIM)
          .f(fig.e(10, -34, 4), "#dc3c26"),
    },
  ],
  moves: { idle, walk: glide, strike: shake, hurt },
});
