import type { Draw } from "../figure";
import { giant, person } from "../people";

const ROBE = "#972c2d";
const SKIN = "#ca895e";
const CREST = "#d79c34";
const BEAD = "#5e3624";

/** A monk's spade: a bell of iron at one end, a moon at the other. */
const spade: Draw = (fig) =>
  fig
    .p("M-5 30L-5 -92H5V30Z", "#7c4a30", { k: 2 })
    .p(
      "M-30 -124C-26 -104 -14 -96 0 -96C14 -96 26 -104 30 -124C38 -100 28 -82 0 -80C-28 -82 -38 -100 -30 -124Z",
      "#d0d2c7",
      {
        k: 4,
        s: "#8b908e",
      },
    )
    .p("M-10 -84H10V-72H-10Z", CREST, { k: 2 })
    .p("M-8 28H8L17 50Q0 58 -17 50Z", "#d0d2c7", { k: 3, s: "#8b908e" });

/** From a monastery in the snow: a hat like a cock's comb, and beads as large as fists. */
export const lama = person({
  build: giant,
  scale: 1.14,
  skin: SKIN,
  sleeve: SKIN,
  cuff: CREST,
  trousers: ROBE,
  boots: "#4a2f26",
  trunk: (fig) => {
    fig
      .p("M-50 -100C-40 -124 40 -124 52 -98C66 -66 58 -30 2 -28C-58 -30 -66 -64 -50 -100Z", SKIN, {
        k: 10,
        s: "#a15638",
      })
      .l("M18 -84Q30 -76 42 -84", 3, "#a15638")
      .p("M-52 -98C-40 -120 -16 -118 -2 -116C10 -80 40 -54 62 -46Q30 -24 0 -28C-58 -30 -66 -64 -52 -98Z", ROBE, {
        k: 8,
      })
      .l("M-36 -104Q-26 -66 10 -36M-20 -110Q-8 -76 34 -42", 2.8, "#4f1b20");
    for (const [x, y] of [
      [-34, -94],
      [-30, -78],
      [-20, -65],
      [-5, -57],
      [12, -57],
      [27, -65],
      [37, -78],
      [40, -94],
    ] as const) {
      fig.p(fig.e(x, y, 8.5), BEAD, { k: 3 }).f(fig.e(x - 2.5, y - 3, 2.2), "#bc875a");
    }
  },
  skirt: (fig) =>
    fig
      .p("M-62 -60Q2 -30 64 -60Q70 -30 54 -12Q2 0 -52 -12Q-68 -30 -62 -60Z", ROBE, { k: 7 })
      .l("M-53 -17Q2 -5 55 -17", 5, CREST)
      .l("M-18 -42L-22 -12M24 -42L28 -12", 3, "#4f1b20"),
  head: [
    {
      name: "face",
      draw: (fig) =>
        fig
          .f("M-8 -8L9 -3Q6 4 0 4Q-7 3 -8 -8ZM28 -8L15 -3Q17 4 22 4Q27 3 28 -8Z", "#fff2d6")
          .f(fig.e(4, -2, 2.8, 3.2), "#2a2320")
          .f(fig.e(20, -2, 2.6, 3.2), "#2a2320")
          .l("M-11 -11L10 -4M30 -11L15 -4", 4.6)
          .l("M5 14Q12 9 20 14", 3.2)
          .l("M12 2Q18 6 12 8", 2.4, "#a15638")
          .p("M-34 0C-40 14 -34 26 -26 24C-22 16 -24 4 -26 -2Z", SKIN, { k: 2 })
          .p(fig.e(-31, 24, 4.5), CREST, { k: 1 }),
    },
    {
      name: "hat",
      draw: (fig) =>
        fig
          .p("M-34 -4C-50 -34 -46 -70 -8 -84C28 -94 48 -74 44 -56C40 -44 32 -42 34 -22L32 -10Q2 -24 -34 -4Z", CREST, {
            k: 8,
          })
          .l("M-40 -32L-22 -34M-38 -52L-16 -48M-24 -70L-8 -58M2 -84L6 -64M26 -82L20 -62M42 -66L28 -52", 3, "#aa6f16")
          .p("M-36 -2Q0 -26 34 -12L34 -22Q-2 -36 -38 -14Z", ROBE, { k: 2 }),
    },
  ],
  holds: spade,
});
