import type { Draw } from "../figure";
import { giant, person } from "../people";

const SKIN = "#678c89";
const ARMOUR = "#a67a30";
const PLATE = "#cf9b40";
const SILK = "#bc4c2e";
const DEEP = "#4f3a1c";

/** Two blades like doors. */
const axe: Draw = (fig) =>
  fig
    .p("M-6 34L-5 -104H6L7 34Z", "#5e3026", { k: 2 })
    .p("M4 -92Q22 -96 34 -120Q62 -82 36 -40Q24 -64 4 -68Z", "#bfc3bb", { k: 5, s: "#7f8685" })
    .p("M-4 -92Q-22 -96 -34 -120Q-62 -82 -36 -40Q-24 -64 -4 -68Z", "#bfc3bb", { k: 5, s: "#7f8685" })
    .p(fig.e(0, -80, 12), PLATE, { k: 3 })
    .p("M-6 -104L0 -126L7 -104Z", PLATE, { k: 2 });

/** A guard of heaven's gate; his ribbon never touches the ground. */
export const colossus = person({
  build: giant,
  scale: 1.4,
  skin: SKIN,
  sleeve: ARMOUR,
  cuff: PLATE,
  trousers: SILK,
  boots: DEEP,
  behind: [
    {
      name: "ribbon",
      joint: "body",
      from: [0, 40],
      draw: (fig) =>
        fig.p(
          "M-64 -84C-104 -130 -66 -204 6 -204C80 -204 112 -132 70 -84L56 -92C84 -134 62 -186 6 -186C-50 -186 -76 -132 -48 -90C-66 -70 -84 -58 -100 -62L-92 -70L-102 -78C-86 -74 -74 -76 -64 -84Z",
          SILK,
          { k: 6 },
        ),
    },
  ],
  trunk: (fig) => {
    fig
      .p("M-52 -100C-40 -126 40 -126 54 -98C70 -66 62 -30 2 -28C-60 -30 -68 -64 -52 -100Z", ARMOUR, { k: 11 })
      .l("M-58 -72Q2 -44 64 -72M-50 -52Q2 -26 58 -52M-28 -112Q-20 -70 -26 -34M34 -114Q28 -70 32 -36", 3, DEEP)
      .p(fig.e(6, -78, 19), PLATE, { k: 5 })
      .l("M-4 -82L6 -72L17 -82M6 -90V-66", 3.2, DEEP);
  },
  skirt: (fig) =>
    fig
      .p("M-64 -58Q2 -30 66 -58Q72 -28 50 -12Q2 0 -48 -12Q-70 -28 -64 -58Z", SILK, { k: 6 })
      .p("M-63 -62Q2 -36 65 -62L66 -48Q2 -22 -65 -48Z", DEEP, { k: 3 })
      .p("M-16 -42H26L22 -8Q4 0 -10 -8Z", PLATE, { k: 4 })
      .l("M-8 -30Q5 -20 18 -30M-6 -20Q5 -10 16 -20", 2.8, DEEP),
  head: [
    {
      name: "face",
      draw: (fig) =>
        fig
          .f("M-10 -9L10 -3Q6 5 0 5Q-8 3 -10 -9ZM30 -9L15 -3Q17 5 22 5Q28 3 30 -9Z", "#fbe4a2")
          .f(fig.e(4, -1, 2.8, 3.4), "#2a2320")
          .f(fig.e(20, -1, 2.6, 3.4), "#2a2320")
          .l("M-13 -13L11 -4M32 -13L15 -4", 5, "#af301e")
          .p("M-26 6Q-8 10 4 8Q14 4 28 8Q32 28 18 36L12 26L6 42L-2 28L-12 36Q-26 26 -26 6Z", "#af301e", { k: 4 })
          .f("M4 12Q12 9 20 12L17 18H7Z", "#2a1516"),
    },
    {
      name: "helmet",
      draw: (fig) =>
        fig
          .p("M-30 6C-40 -26 -22 -42 2 -42C28 -42 42 -26 32 4L26 -8Q2 -24 -22 -8Z", PLATE, { k: 6 })
          .p("M-34 -8L-56 -34L-34 -30L-36 -56L-16 -38L2 -68L20 -38L40 -56L38 -30L58 -34L36 -8Q2 -26 -34 -8Z", PLATE, {
            k: 5,
          })
          .p("M-7 -28L2 -42L11 -28L2 -16Z", "#dc3c26", { k: 2 })
          .l("M-26 -18Q2 -34 30 -18", 2.6, DEEP),
    },
  ],
  holds: axe,
});
