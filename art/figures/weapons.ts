import { C } from "../hand/tokens";
import type { Draw } from "./figure";

// Weapons point up; the origin is where the hand holds them.

export const sword: Draw = (fig) =>
  fig
    .p("M-5 -10L-5.5 -82L0 -98L5.5 -82L5 -10Z", "#f2f8f6", { s: "#a9c4c6", k: 3 })
    .l("M0 -14V-84", 1.8, "#8fb0b4")
    .p("M-15 -13Q0 -20 15 -13L12 -5Q0 -10 -12 -5Z", C.gold, { k: 2 })
    .p("M-4 -6H4V14H-4Z", C.cinnabarDeep, { k: 2 });

export const sabre: Draw = (fig) =>
  fig
    .p("M-5 -8Q-13 -50 4 -90Q24 -56 9 -8Z", "#d3d7cf", { s: "#878c88", k: 4 })
    .l("M-3 -16Q-8 -50 4 -80", 2, "#f7f9f4", 0.9)
    .p("M-13 -10H15V-3H-13Z", "#8c6a34", { k: 2 })
    .p("M-4 -4H5V16H-4Z", "#4a352b", { k: 2 })
    .p(fig.e(0.5, 18, 5), "#8c6a34", { k: 1.5 });

export const club: Draw = (fig) => {
  for (const [x, y, side] of [
    [-17, -52, -1],
    [21, -58, 1],
    [-14, -80, -1],
    [16, -84, 1],
  ] as const) {
    fig.p(`M${x - side * 4} ${y + 6}L${x + side * 10} ${y - 3}L${x - side * 4} ${y - 7}Z`, "#d8d2c0", { k: 1 });
  }
  fig
    .p("M-6 14L-5 -20L-16 -44Q-18 -88 2 -92Q22 -88 20 -44L8 -20L7 14Z", "#7a5638", { k: 6 })
    .l("M-9 -48l8 4M6 -62l8 3M-8 -70l6 3M2 -82l6 2", 3, "#3f2a1e")
    .p("M-7 -2L8 -4L8 4L-7 6Z", "#b98a4a", { k: 1 });
};
