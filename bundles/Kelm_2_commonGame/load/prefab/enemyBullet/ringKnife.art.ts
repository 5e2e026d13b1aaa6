import type { Art } from "../../../../../art/hand/picture";
import { at, glow } from "../../../../../art/hand/strokes";
import { sword } from "../../../../../art/strikes/blades";
import { centred } from "../../../../../art/strikes/picture";
import { CORE, DEEP, RED } from "./parts/menace";

const WRATH = { core: CORE, edge: RED, line: DEEP, light: RED };

/** A knife of an enemy's ring, which turns counter-clockwise: its point leads outwards. */
const ringKnife: Art = {
  atlas: "shots",
  pictures: { ringKnife: centred(glow(0, 0, 96, 96, "#ff4a22", 0.7) + at(0, 0, 1.5, sword(WRATH), 45), 200) },
};

export default ringKnife;
