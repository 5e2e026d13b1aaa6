import { C, dark } from "../../hand/tokens";
import { faces } from "../faces";
import type { Draw, Figure } from "../figure";
import { heroMoves } from "../hero-moves";
import { person } from "../people";
import { ribbon } from "../ribbon";
import { sword } from "../weapons";

const ROBE = "#f7f1e2";
const SCARF = "#d8412c";
const HAIR = "#2b2730";
const DEEP_HAIR = "#17141d";

const scarf = ribbon("scarf", {
  parent: "body",
  x: -12,
  y: -82,
  links: [158, 170, 190, 200, 176],
  length: 21,
  widths: [19, 23, 24, 21, 17, 15],
  color: SCARF,
  end: "forked",
});
const scarfEnd = ribbon("scarfEnd", {
  parent: "body",
  x: -12,
  y: -74,
  links: [208, 204, 186, 178],
  length: 18,
  widths: [16, 19, 19, 15, 13],
  color: dark(SCARF, 0.14),
  end: "forked",
});
const hair = ribbon("hair", {
  parent: "head",
  x: -18,
  y: -134,
  links: [168, 196, 222, 214],
  length: 17,
  widths: [20, 25, 25, 17, 0],
  color: HAIR,
  end: "point",
  swing: { flutter: 3 },
});

const robe: Draw = (fig) =>
  fig
    .p("M-24 -82Q0 -92 24 -82L28 -54Q0 -44 -28 -54Z", ROBE, { s: "#cdbfae" })
    .p("M-12 -88L5 -62L18 -88L9 -92H-4Z", C.indigo, { k: 2 })
    .p("M-27 -63Q0 -54 27 -63L29 -51Q0 -41 -29 -51Z", "#c8392a", { k: 3 })
    .p("M-2 -60h12v12h-12Z", C.goldLight, { k: 2 });

const skirt: Draw = (fig) =>
  fig
    .p("M-27 -56Q0 -46 27 -56L38 -33Q20 -23 2 -29Q-16 -21 -37 -31Z", ROBE, { s: "#cdbfae" })
    .l("M-35.5 -33Q-16 -24 2 -32Q20 -26 36.5 -35.5", 5, C.indigo)
    .l("M3 -50L2 -30", 2.2)
    .p("M8 -48L18 -50L23 -26L12 -24Z", "#c8392a", { k: 2 });

const fringe: Draw = (fig) =>
  fig
    .p(
      "M-40 6C-50 -34 -24 -54 6 -52C34 -50 46 -28 40 -3C37 -12 32 -19 25 -23C24 -16 19 -12 12 -10C14 -16 13 -21 10 -26C2 -15 -9 -11 -19 -10C-25 -4 -25 6 -25 17C-36 18 -40 12 -40 6Z",
      HAIR,
      { s: DEEP_HAIR },
    )
    .l("M-24 -37Q-10 -46 8 -45", 3.6, "#5d586e");

const bun: Draw = (fig) =>
  fig
    .p("M-14 -50C-26 -76 -8 -84 2 -82C18 -80 20 -62 10 -50Z", HAIR, { s: DEEP_HAIR })
    .l("M-10 -68Q-8 -76 0 -77", 3, "#5d586e")
    .p("M-16 -56Q-2 -62 13 -56L12 -46Q-2 -52 -14 -46Z", C.goldLight, { k: 2 });

const collar: Draw = (fig) =>
  fig.p("M-26 -86Q2 -72 30 -88Q32 -76 24 -71Q2 -60 -22 -70Q-30 -76 -26 -86Z", SCARF, { k: 4 });

/** The great blade that he carries once it is his. */
const langya: Draw = (fig) =>
  fig
    .p("M-6 -12L-9 -70Q-26 -84 -20 -96L-10 -92Q-14 -132 26 -146Q22 -104 11 -70L8 -12Z", "#e9fbff", {
      s: "#8cc4dd",
      k: 5,
    })
    .l("M0 -20Q-4 -80 14 -126", 2.4, "#5aa6c8")
    .p("M-17 -15Q0 -24 17 -15L13 -5Q0 -11 -13 -5Z", C.gold, { k: 2 })
    .p(fig.e(0, -12, 5), C.jadeLight, { k: 1.5 })
    .p("M-4.5 -6H5V20H-4.5Z", C.indigoDeep, { k: 2 })
    .p("M-5 18H5.5L0 28Z", C.gold, { k: 1 });

export const hero: Figure = person({
  scale: 1.3,
  skin: "#f8d5ab",
  sleeve: ROBE,
  cuff: C.indigo,
  trousers: "#3b5f86",
  boots: "#3a2e2c",
  robe,
  skirt,
  joints: {
    ...scarf.joints,
    ...scarfEnd.joints,
    ...hair.joints,
    bun: {
      parent: "head",
      x: 2,
      y: -162,
      swings: { to: 90, length: 26, stiffness: 260, damping: 14, hold: 1, most: 16 },
    },
    tassel: { parent: "handF", x: 25, y: -21, swings: { to: -90, length: 30, stiffness: 70, damping: 6, hold: 0 } },
  },
  behind: [...scarfEnd.parts, ...scarf.parts, ...hair.parts],
  head: [
    { name: "face", draw: faces(["calm", "blink", "fierce", "shout", "hurt", "happy"]), inside: true },
    { name: "fringe", draw: fringe },
  ],
  over: [
    { name: "bun", joint: "bun", from: [1, 49], draw: bun },
    { name: "collar", joint: "body", from: [0, 40], draw: collar },
    {
      name: "tassel",
      joint: "tassel",
      draw: (fig) => fig.p("M-2 -4Q-7 10 -6 22L-2 19L1 24L5 20Q5 8 3 -4Z", C.cinnabarLight, { k: 2 }),
    },
  ],
  holds: { jian: sword, langya },
  moves: heroMoves,
  style: { rim: 6 },
});
