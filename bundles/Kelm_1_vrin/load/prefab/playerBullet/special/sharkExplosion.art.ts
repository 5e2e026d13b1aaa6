import type { Art } from "../../../../../../art/hand/picture";
import { C } from "../../../../../../art/hand/tokens";
import { drawn } from "../../../../../../art/icons/motifs";
import { wave } from "../../../../../../art/strikes/bursts";
import { centred } from "../../../../../../art/strikes/picture";

const PALE = { rim: 5, rimColor: "#fffdf0" };

/** Swims to the right. */
const shark = drawn(
  (f) =>
    f
      .p("M-6 -22L-30 -56L-38 -12Z", "#4f84b0", { k: 4 })
      .p("M62 6C40 -26 -4 -34 -42 -14L-72 -38L-64 4L-74 34L-42 16C-12 36 36 34 62 6Z", "#6aa8d8", {
        k: 8,
        s: "#39688f",
      })
      .f("M58 9C32 20 -8 22 -38 14C-10 34 34 32 58 9Z", "#f2fafc")
      .f(f.e(32, -5, 5, 6.4), C.ink)
      .l("M22 -15L40 -11", 4.6)
      .f("M54 11l-6 9l-6 -7l-6 9l-6 -8l-5 8l-6 -10Z", "#c8392a"),
  { out: 6, ...PALE },
);

/** Water that something has thrown up; it stands on the origin. */
const splash = drawn(
  (f) =>
    f
      .p(
        "M-58 0C-50 -30 -62 -38 -66 -52C-46 -46 -40 -34 -36 -22C-32 -48 -34 -64 -26 -82C-12 -66 -12 -46 -10 -28C-4 -52 2 -74 14 -92C24 -70 18 -48 16 -28C24 -44 34 -54 50 -60C46 -44 42 -28 58 0Q0 22 -58 0Z",
        "#7ad0f8",
        { k: 8, s: "#3a8fd0" },
      )
      .l("M-24 0Q-28 -24 -26 -46M4 4Q4 -30 12 -60M28 0Q30 -20 38 -36", 4.4, "#eafaff"),
  { out: 4.5, ...PALE },
);

const puddle = `<ellipse rx="96" ry="52" fill="#5cc0f4" opacity=".4"/>${wave(92, 7, "#3a9fe0", 0.54)}${wave(56, 5, "#d8f6ff", 0.54)}`;

/** A shark is 180 units long. */
const sharkExplosion: Art = {
  atlas: "sharkExplosion",
  pictures: {
    shark: { ...centred(`<g transform="scale(1.25)">${shark}</g>`, 210, 160), density: 0.9 },
    splash: { ...centred(`<g transform="translate(0 40)">${splash}</g>`, 160, 150), density: 0.9 },
    puddle: { ...centred(puddle, 230, 130), density: 0.5 },
  },
};

export default sharkExplosion;
