import type { Art } from "../../../../../art/hand/picture";
import { eightSigns, glow } from "../../../../../art/hand/strokes";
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
  `<g stroke="#fff" stroke-width="6.5">${eightSigns(134, 11, 22)}</g>`,
].join("");

/** A slit where the blade has been, with the earth that it threw up. */
const crack = [
  `<ellipse cy="2" rx="34" ry="12" fill="#fff3d8" opacity=".22"/>`,
  `<path d="M-27 1Q-6 -9 26 -2Q8 9 -27 1Z" fill="#2a2320" opacity=".5"/>`,
  `<g fill="#2a2320" opacity=".26"><circle cx="-38" cy="-5" r="3"/><circle cx="35" cy="7" r="3.6"/><circle cx="12" cy="-13" r="2.4"/></g>`,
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
