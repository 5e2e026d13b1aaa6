import type { Fig } from "../../hand/fig";
import { beast } from "../beasts";
import { ribbon } from "../ribbon";

const FUR = "#c97e36";
const MUZZLE = "#3b2a26";
const BELLY = "#e6be85";

const head =
  (isOpen: boolean) =>
  (fig: Fig): void => {
    if (isOpen) fig.p("M10 18L44 18Q44 38 24 38Q12 34 10 18Z", "#8b1d13", { k: 3 }).f("M20 36l4 -9l5 9Z", "#fff");
    fig
      .p("M-34 8C-40 -26 -18 -38 6 -36C28 -35 34 -20 36 -12L48 -8Q56 2 48 18Q34 26 20 24Q-14 34 -34 8Z", FUR, { k: 7 })
      .p("M16 -6Q36 -14 50 -6Q58 6 48 20Q42 28 34 20Q24 28 14 20Q8 6 16 -6Z", MUZZLE, { k: 4 })
      .f(fig.e(46, -3, 5.5, 4.4), "#14100f")
      .f("M22 18l4 9l4 -10ZM38 18l3 9l4 -9Z", "#fff")
      .p("M-30 -26C-48 -24 -52 -2 -40 12C-30 6 -20 -8 -16 -24Z", MUZZLE, { k: 4 })
      .f("M2 -12L18 -7Q14 1 4 -2Z", "#f9d568")
      .f(fig.e(11, -6, 2.6), "#2a2320")
      .l("M-2 -17L19 -9", 4.4, MUZZLE);
  };

/** What bandits set on travellers: a big head, hanging ears, a spiked collar, and a tail in a curl. */
export const hound = beast({
  scale: 1.02,
  fur: FUR,
  belly: BELLY,
  paws: MUZZLE,
  head: { calm: head(false), bite: head(true) },
  marks: (fig) =>
    fig
      .f("M-40 -72Q-20 -80 14 -74Q6 -58 -10 -60Q-30 -56 -40 -72Z", MUZZLE, 0.75)
      .p("M28 -86L44 -92L56 -44L38 -34Z", "#af2a1e", { k: 3 })
      .p("M30 -84L20 -94L36 -90ZM34 -68L22 -74L37 -76ZM38 -52L26 -56L40 -60Z", "#e2dcca", { k: 0 }),
  tail: ribbon("tail", {
    parent: "body",
    x: -52,
    y: -66,
    links: [112, 60, -10, -80],
    length: 15,
    widths: [14, 16, 15, 12, 0],
    color: FUR,
    end: "point",
    swing: { stiffness: 240, damping: 12, hold: 1, flutter: 3 },
  }),
});
