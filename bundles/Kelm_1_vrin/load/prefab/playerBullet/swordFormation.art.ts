import type { Art } from "../../../../../art/hand/picture";
import { glow, streak } from "../../../../../art/hand/strokes";
import { ICE } from "../../../../../art/strikes/blades";
import { burst, wave } from "../../../../../art/strikes/bursts";
import { centred } from "../../../../../art/strikes/picture";

const DARK = "#2f5f86";

/** Light and dark that chase each other, in a ring of eight signs. */
const taiji = [
  glow(0, 0, 200, 200, ICE.light, 0.5),
  `<g opacity=".72"><circle r="118" fill="#f4fdff"/>`,
  `<path d="M0 -118A118 118 0 0 1 0 118A59 59 0 0 1 0 0A59 59 0 0 0 0 -118Z" fill="${DARK}"/>`,
  `<circle cy="-59" r="18" fill="${DARK}"/><circle cy="59" r="18" fill="#f4fdff"/></g>`,
  wave(168, 7, ICE.edge, 1),
  wave(122, 6, ICE.edge, 1),
  ...Array.from({ length: 8 }, (_, i) => {
    const lines = [134, 145, 156].map((y, line) =>
      (i >> line) & 1 ? streak(`M-20 ${y}H-5M5 ${y}H20`, "#fff", 6) : streak(`M-20 ${y}H20`, "#fff", 6),
    );
    return `<g transform="rotate(${i * 45})">${lines.join("")}</g>`;
  }),
].join("");

const crack = [
  `<ellipse rx="46" ry="20" fill="#2a2320" opacity=".45"/>`,
  streak("M-8 0L-44 10L-66 4M8 2L40 14L60 28M2 -4L22 -20L50 -22M-4 -2L-24 -18", "#2a2320", 5, 0.55),
].join("");

const swordFormation: Art = {
  atlas: "swordFormation",
  pictures: {
    taiji: { ...centred(taiji, 410), density: 0.45 },
    crack: centred(crack, 150, 80),
    stab: centred(burst(66, ICE.edge, 5, 11, 0.7), 230, 170),
  },
};

export default swordFormation;
