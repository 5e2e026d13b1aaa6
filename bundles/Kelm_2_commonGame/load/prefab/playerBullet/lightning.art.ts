import type { Art } from "../../../../../art/hand/picture";
import { bolt } from "../../../../../art/strikes/bolts";
import { blot, burst, wave } from "../../../../../art/strikes/bursts";
import { centred, strike } from "../../../../../art/strikes/picture";

const BLUE = "#59a9ff";

/** Bolts from the sky, what they do where they strike, and what is left of it. */
const lightning: Art = {
  atlas: "lightning",
  pictures: {
    bolt_1: strike(bolt(760, 34, BLUE, 4), -170, -790, 340, 800),
    bolt_2: strike(bolt(760, 34, BLUE, 12), -170, -790, 340, 800),
    thunder: centred(burst(104, BLUE, 6, 13, 0.8), 340, 280),
    shock: centred(wave(150, 13, "#8fdcff"), 350, 190),
    ash: centred(blot(78, "#3a3440", 5), 270, 190),
  },
};

export default lightning;
