import type { Draw } from "../figure";
import { person } from "../people";
import { ribbon } from "../ribbon";

const CLOAK = "#a64630";
const WRAP = "#d3b383";
const CLOTH = "#906f4b";

const scimitar: Draw = (fig) =>
  fig
    .p("M-5 -8C2 -34 -10 -62 -26 -84C4 -82 28 -62 26 -30C24 -18 16 -10 7 -8Z", "#d3d7cf", { k: 4, s: "#959996" })
    .l("M2 -16C8 -40 0 -60 -14 -76", 2, "#f7f9f4")
    .p("M-14 -11H16V-4H-14Z", "#ddaa43", { k: 1.5 })
    .p("M-4 -5H5V15H-4Z", "#4a352b", { k: 2 });

const cloak = ribbon("cloak", {
  parent: "body",
  x: -6,
  y: -78,
  links: [226, 206, 196],
  length: 28,
  widths: [26, 50, 58, 52],
  color: CLOAK,
  end: "forked",
  swing: { flutter: 7, stiffness: 60 },
});

/** Wrapped up to the eyes against the sand, a cloak in the wind, a crescent of steel. */
export const raider = person({
  scale: 1.06,
  skin: "#ca875c",
  sleeve: CLOTH,
  cuff: WRAP,
  trousers: "#b0874e",
  boots: "#60402a",
  joints: {
    ...cloak.joints,
    wrapEnd: {
      parent: "head",
      x: -26,
      y: -146,
      swings: { to: 215, length: 44, stiffness: 70, damping: 7, hold: 0.7, flutter: 6 },
    },
  },
  behind: [
    ...cloak.parts,
    {
      name: "wrapEnd",
      joint: "wrapEnd",
      draw: (fig) => fig.p("M8 -8L-16 2L-38 26L-30 32L-24 46L-2 18L10 8Z", WRAP, { k: 4 }),
    },
  ],
  trunk: (fig) =>
    fig
      .p("M-26 -80Q0 -90 26 -80L30 -50Q0 -40 -31 -50Z", CLOTH)
      .p("M-28 -84Q2 -70 30 -86L34 -70Q4 -54 -32 -68Z", CLOAK, { k: 4 })
      .p("M-31 -58Q0 -48 31 -58L32 -44Q0 -34 -32 -44Z", "#427e76", { k: 3 }),
  skirt: (fig) =>
    fig
      .p("M-30 -52Q0 -42 30 -52L38 -24Q18 -14 0 -18Q-18 -13 -38 -23Z", "#b0874e", { k: 5 })
      .p("M4 -46L16 -48L20 -22L10 -18Z", "#427e76", { k: 2 }),
  head: [
    {
      name: "wrap",
      draw: (fig) =>
        fig
          .p("M-40 2Q0 12 40 0Q40 32 6 36Q-34 32 -40 2Z", WRAP, { k: 5 })
          .l("M-34 14Q4 24 36 12M-26 24Q4 32 28 22", 2.2, "#af8a51")
          .f("M-10 -12L13 -5Q9 4 0 4Q-9 3 -10 -12ZM39 -11L20 -5Q22 4 30 3Q38 1 39 -11Z", "#fff2d6")
          .f(fig.e(5, -3, 3.4, 4), "#3a241a")
          .f(fig.e(27, -3, 3.2, 4), "#3a241a")
          .l("M-13 -16L14 -7M41 -15L20 -7", 4.8)
          .p("M-44 -6C-52 -38 -34 -66 0 -66C38 -66 52 -40 44 -8Q2 -24 -44 -6Z", WRAP, { k: 8 })
          .l("M-42 -18Q-8 -38 40 -24M-40 -34Q-6 -54 36 -42M-26 -52Q0 -62 22 -58", 2.4, "#af8a51")
          .p(fig.e(8, -32, 7.5), "#dc3c26", { k: 2 })
          .p("M4 -38C2 -56 8 -68 18 -76C20 -62 18 -48 12 -38Z", "#427e76", { k: 2 }),
    },
  ],
  holds: scimitar,
});
