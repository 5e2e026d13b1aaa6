import { dark, mix } from "../../hand/tokens";
import { scowl } from "../faces";
import type { Draw, Move } from "../figure";
import { person } from "../people";
import { peopleMoves } from "../people-moves";

const BAND = "#c6b593";
const SKIN = "#b89375";
const CLOTH = "#56434d";
const SEAL = "#c9220f";

/** Heavy as a door, and not much sharper. */
const cleaver: Draw = (fig) =>
  fig
    .p("M-7 -8L-10 -78L22 -86L18 -14Z", "#b5b5ae", { k: 5, s: "#7c7e7d" })
    .l("M18 -80L15 -18", 2.6, "#e8e8de")
    .f(fig.e(4, -70, 4), "#4e423f")
    .p("M-5 -10H6V18H-5Z", "#4a352b", { k: 2 });

/** Sinks to his knees and bows his head; what he has sworn lifts him up again. */
const kneel: Move = {
  length: 0.75,
  stays: true,
  keys: [
    [0, { "hips.y": 0, body: 0, head: 0, armF: 34, armB: -16, "legs.scaleY": 1 }],
    [0.2, { "hips.x": -6, body: 18, head: 10, armF: 80, armB: -50 }, "cubicOut"],
    [0.55, { "hips.x": 0, "hips.y": -20, body: -20, head: -22, armF: 10, handF: -30, armB: 10 }, "cubicIn"],
    [0.55, { "legs.scaleY": 0.5 }],
    [0.7, { "hips.y": -19, "body.tall": 0.92, body: -28, head: -30, armF: 4, handF: -20, armB: 6 }],
    [1, { "hips.y": -20, "body.tall": 1.06, body: -18, head: -20, armF: 16, armB: -4, "legs.scaleY": 0.5 }],
  ],
};

/** Bandaged from head to foot, with a seal on his brow: one who has signed for his death. */
export const sworn = person({
  scale: 1.07,
  skin: SKIN,
  sleeve: BAND,
  cuff: dark(BAND, 0.35),
  trousers: CLOTH,
  boots: dark(BAND, 0.2),
  trunk: (fig) =>
    fig
      .p("M-26 -80Q0 -90 26 -80L30 -50Q0 -40 -31 -50Z", BAND)
      .l("M-28 -76L26 -64M-28 -64L29 -54M26 -80L-30 -54", 2.4, dark(BAND, 0.45))
      .p("M-30 -57Q0 -47 30 -57L31 -46Q0 -36 -32 -46Z", CLOTH, { k: 3 })
      .l("M-30 -80L28 -46", 6, "#615d66"),
  skirt: (fig) => fig.p("M-30 -52Q0 -42 30 -52L36 -24L22 -18L12 -25L0 -16L-12 -24L-22 -17L-36 -23Z", CLOTH, { k: 5 }),
  head: [
    {
      name: "face",
      inside: true,
      draw: (fig) => {
        fig.f("M-37 4Q2 10 38 2Q36 30 4 31Q-34 28 -37 4Z", BAND).l("M-32 12L32 20M-28 22L36 8", 2.4, dark(BAND, 0.45));
        scowl({ brow: "#3a2a26" })(fig);
        fig.f("M0 12H30V24H0Z", BAND).l("M-20 12L34 18M-10 24L36 12", 2.4, dark(BAND, 0.45));
      },
    },
    {
      name: "wraps",
      draw: (fig) =>
        fig
          .p("M-10 -46L-16 -72L-4 -64L2 -80L10 -64L22 -70L16 -46Z", "#2a2320", { k: 3 })
          .p("M-40 -2C-46 -34 -24 -50 2 -50C32 -50 46 -34 42 -6Q2 -22 -40 -2Z", BAND, { k: 6 })
          .l("M-40 -16Q0 -38 40 -22M-34 -32Q2 -46 34 -36M-24 -44L30 -14", 2.4, dark(BAND, 0.45))
          .p("M4 -38H26L25 4Q15 -2 6 4Z", mix("#efe0b4", BAND, 0.2), { k: 2 })
          .l("M15 -32v10M9 -26h12M15 -18v8M10 -12h10", 3, SEAL),
    },
  ],
  holds: cleaver,
  moves: { ...peopleMoves, die: kneel },
});
