import { person } from "../people";
import { sabre } from "../weapons";

const CLOTH = "#947050";
const HAT = "#e6b860";
const SCARF = "#c8432d";

/** A wide straw hat and a broad sabre; nobody has seen his face. */
export const bandit = person({
  scale: 1.06,
  skin: "#d9a67c",
  sleeve: CLOTH,
  cuff: "#3d2f29",
  trousers: "#5c5262",
  boots: "#2f2826",
  trunk: (fig) =>
    fig
      .p("M-26 -80Q0 -90 26 -80L30 -50Q0 -40 -31 -50Z", CLOTH)
      .l("M-10 -84L10 -54M12 -85L6 -74", 3)
      .p("M-30 -57Q0 -47 30 -57L31 -45Q0 -35 -32 -45Z", "#4a3a35", { k: 3 }),
  skirt: (fig) => fig.p("M-30 -52Q0 -42 30 -52L34 -28Q18 -19 1 -23Q-16 -17 -35 -27Z", CLOTH).l("M6 -44L4 -24", 2.4),
  head: [
    {
      name: "mask",
      inside: true,
      draw: (fig) =>
        fig
          .p("M-37 2Q2 -6 38 0Q36 30 4 31Q-34 28 -37 2Z", SCARF, { k: 4 })
          .l("M-20 14Q6 20 28 10", 2.2, "#74241a")
          .f("M-8 -14L13 -6L12 1L-7 -1Z", "#fff2c4")
          .f("M37 -13L21 -6L22 1L36 -1Z", "#fff2c4")
          .f(fig.e(5, -5, 3.8), "#b01e12")
          .f(fig.e(27, -5, 3.6), "#b01e12")
          .l("M-9 -16L14 -7M38 -15L21 -7", 4),
    },
  ],
  joints: {
    // The hat sits loosely and nods after him.
    hat: {
      parent: "head",
      x: 3,
      y: -128,
      swings: { to: 90, length: 60, stiffness: 420, damping: 18, hold: 1, most: 9 },
    },
    knot: { parent: "head", x: -30, y: -104, swings: { to: 200, length: 26, stiffness: 60, damping: 6, flutter: 6 } },
  },
  behind: [
    {
      name: "knot",
      joint: "knot",
      draw: (fig) => fig.p("M6 -7L-24 -9L-20 -1L-30 4L4 8ZM4 0L-18 14L-12 18L-16 26L8 8Z", SCARF, { k: 3 }),
    },
  ],
  over: [
    {
      name: "hat",
      joint: "hat",
      from: [0, 4],
      draw: (fig) =>
        fig
          .p("M-68 -6C-44 -22 -18 -44 0 -58C18 -44 46 -24 70 -8C40 2 -38 4 -68 -6Z", HAT, { k: 7 })
          .l("M0 -56L-34 -6M0 -56L-8 -2M0 -56L20 -3M0 -56L44 -8", 2, "#9c7030", 0.8)
          .l("M-50 -11Q0 3 52 -12", 2.2, "#9c7030", 0.8)
          .f("M-40 -20Q-18 -38 -4 -50L-16 -30Z", "#fae3a4", 0.55),
    },
  ],
  holds: sabre,
});
