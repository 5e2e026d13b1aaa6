import { scowl } from "../faces";
import { person } from "../people";
import { sabre } from "../weapons";

const COAT = "#6c567c";
export const PELT = "#a4703f";
const STEEL = "#9a9c99";
const SHIELD = "#ad492c";

/** A hat of fur with an iron tip, and a round shield on his back. */
export const steppeSoldier = person({
  scale: 1.03,
  skin: "#d99b6c",
  sleeve: COAT,
  cuff: PELT,
  trousers: "#64513d",
  boots: "#3a2a22",
  behind: [
    {
      name: "shield",
      joint: "body",
      from: [0, 40],
      draw: (fig) =>
        fig
          .p(fig.e(-28, -66, 36), SHIELD, { k: 7 })
          .p(fig.e(-28, -66, 25), "#cc9953", { k: 4 })
          .p(fig.e(-28, -66, 10), STEEL, { k: 3 }),
    },
  ],
  trunk: (fig) =>
    fig
      .p("M-26 -80Q0 -90 26 -80L30 -50Q0 -40 -31 -50Z", COAT)
      .l("M16 -84Q2 -70 4 -46", 4, PELT)
      .p("M-31 -57Q0 -47 31 -57L32 -46Q0 -36 -32 -46Z", "#3a2a22", { k: 3 })
      .p(fig.e(5, -47, 6.5), "#ddaa43", { k: 2 }),
  skirt: (fig) =>
    fig
      .p("M-30 -52Q0 -42 30 -52L38 -20Q18 -10 0 -15Q-18 -10 -38 -19Z", COAT, { k: 6 })
      .l("M-37 -22Q-18 -13 0 -18Q18 -13 37 -23", 6, PELT),
  head: [
    { name: "face", inside: true, draw: scowl({ stubble: "#5f3c28" }) },
    {
      name: "hat",
      draw: (fig) =>
        fig
          .p("M-36 0L-46 28L-26 34L-22 0Z", PELT, { k: 3 })
          .p("M-30 -26C-26 -52 -8 -60 0 -86C8 -60 30 -54 34 -26Z", STEEL, { k: 6 })
          .l("M0 -76V-34M-14 -54Q-18 -42 -18 -30M16 -54Q20 -42 20 -30", 2.2, "#626668")
          .p(
            "M-46 -6L-52 -16L-46 -22L-50 -34L-38 -34L-34 -42L-22 -37L-12 -44L0 -38L14 -44L24 -37L36 -42L40 -34L50 -32L48 -20L54 -14L46 -4L36 -8L24 -2L12 -10L0 -6L-12 -12L-24 -4L-34 -8Z",
            PELT,
            { k: 6 },
          ),
    },
  ],
  holds: sabre,
});
