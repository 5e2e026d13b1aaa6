import type { Fig } from "../../hand/fig";
import { archerMoves, bow } from "../archery";
import { scowl } from "../faces";
import { person } from "../people";
import { ribbon } from "../ribbon";

const COAT = "#6c6e3a";
const FOX = "#d56821";
const WHITE = "#edd9b2";

const brush = ribbon("brush", {
  parent: "head",
  x: -30,
  y: -122,
  links: [214, 240, 262],
  length: 18,
  widths: [14, 24, 25, 0],
  color: FOX,
  end: "point",
  tip: WHITE,
});

/** The pelt of a fox, its head still on it. */
const pelt = (fig: Fig): void => {
  fig
    .p("M-30 -34L-34 -74L-6 -46Z", FOX, { k: 3 })
    .p("M8 -46L28 -76L36 -36Z", FOX, { k: 3 })
    .f("M-26 -42L-29 -61L-14 -46ZM16 -46L27 -64L31 -42Z", "#4c2a1c")
    .p("M-42 6C-50 -36 -24 -52 2 -52C28 -52 42 -42 46 -28L60 -22Q66 -14 56 -11L34 -12Q6 -22 -20 -10L-30 16Z", FOX, {
      k: 6,
    })
    .f("M30 -14L40 -22L58 -19Q60 -13 54 -12L34 -13Z", WHITE)
    .f(fig.e(60, -20, 4.4, 3.8), "#2a2320")
    .l("M6 -32q5 4 10 1M30 -32q5 3 8 -1", 3.2);
};

/** A poacher behind the trees: a fox on his head, its brush down his back, and a long bow. */
export const hunter = person({
  scale: 1.06,
  skin: "#e1ac80",
  sleeve: COAT,
  cuff: "#4b3a28",
  trousers: "#634f37",
  boots: "#3a2c22",
  joints: brush.joints,
  behind: [
    {
      name: "quiver",
      joint: "body",
      from: [0, 40],
      draw: (fig) =>
        fig.at(-26, -64, -28, () =>
          fig
            .l("M-6 -24V-46M2 -24V-50M9 -24V-44", 3, "#7a512b")
            .p("M-11 -54L-6 -42L-1 -54L-1 -40H-11ZM-3 -60L2 -48L7 -60V-46H-3ZM5 -53L9 -42L15 -53V-39H5Z", "#d5c094", {
              k: 1,
            })
            .p("M-12 -28H14L11 26H-9Z", "#784928", { k: 4 })
            .l("M-11 -16H13", 3, "#cc9953"),
        ),
    },
    ...brush.parts,
  ],
  trunk: (fig) =>
    fig
      .p("M-26 -80Q0 -90 26 -80L30 -50Q0 -40 -31 -50Z", COAT)
      .p("M-27 -82Q2 -70 28 -82L30 -72Q2 -58 -30 -71Z", FOX, { k: 3 })
      .l("M-20 -68L22 -46", 4.5, "#4b3524")
      .p("M-30 -57Q0 -47 30 -57L31 -47Q0 -37 -32 -47Z", "#4b3524", { k: 3 }),
  skirt: (fig) => fig.p("M-30 -52Q0 -42 30 -52L34 -24Q18 -16 1 -20Q-16 -14 -35 -23Z", COAT).l("M6 -44L4 -22", 2.4),
  head: [
    { name: "face", inside: true, draw: scowl({ stubble: "#7d5233" }) },
    { name: "pelt", draw: pelt },
  ],
  holds: bow({ wood: "#915222", size: 1.15 }),
  moves: archerMoves,
});
