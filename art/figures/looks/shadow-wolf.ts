import type { Fig } from "../../hand/fig";
import { beast } from "../beasts";
import type { Part } from "../figure";
import { ribbon } from "../ribbon";

const FUR = "#3d3454";
const DEEP = "#251f38";
const FLAME = "#9a56bd";
const EYE = "#f87356";

const head =
  (isOpen: boolean) =>
  (fig: Fig): void => {
    if (isOpen) fig.p("M10 12L36 20Q44 28 32 32L8 28Z", FUR, { k: 3 }).f("M16 10L48 8L36 22L16 20Z", EYE);
    fig
      .p("M-8 -22L-40 -62L14 -30Z", FUR, { k: 4 })
      .p(
        "M-34 30L-60 22L-46 10L-78 -4L-48 -8L-70 -32L-34 -24Q-6 -34 16 -22L54 0Q58 8 48 12L26 16Q12 28 4 34L-14 26Z",
        FUR,
        {
          k: 6,
        },
      )
      .l("M-44 -4l18 4M-40 14l16 -2M-42 -22l16 8", 3, FLAME)
      .l("M48 9Q34 14 18 10", 2.8, DEEP)
      .f("M26 12l4 10l4 -11ZM38 10l3 8l3 -9Z", "#f1dfe8")
      .f("M2 -13L26 -5Q16 5 6 0Z", EYE)
      .f("M10 -8L21 -4Q15 0 10 -3Z", "#fbe4a2");
  };

/** Licks of darkness along the back; they lie behind the body. */
const flames: Part = {
  name: "flames",
  joint: "body",
  from: [0, 48],
  draw: (fig) =>
    fig.p(
      "M52 -60C44 -86 28 -84 18 -100C16 -86 10 -82 2 -88C-4 -98 -14 -100 -26 -104C-20 -92 -22 -86 -32 -88C-44 -90 -56 -88 -70 -96C-64 -84 -62 -76 -66 -70L-58 -50L40 -44Z",
      FLAME,
      { k: 8, s: "#693391" },
    ),
};

const tail = ribbon("tail", {
  parent: "body",
  x: -50,
  y: -60,
  links: [164, 176, 160, 180],
  length: 22,
  widths: [18, 30, 28, 20, 0],
  color: FLAME,
  end: "point",
  swing: { stiffness: 70, damping: 7, flutter: 10 },
});

/** What a wolf leaves behind in the mountains at night. */
export const shadowWolf = beast({
  scale: 1.2,
  fur: FUR,
  belly: DEEP,
  paws: FLAME,
  head: { calm: head(false), bite: head(true) },
  marks: (fig) => fig.l("M-40 -62q10 6 8 14M-14 -68q10 8 6 18M14 -66q8 8 4 16", 3, FLAME),
  tail: { joints: tail.joints, parts: [...tail.parts, flames] },
});
