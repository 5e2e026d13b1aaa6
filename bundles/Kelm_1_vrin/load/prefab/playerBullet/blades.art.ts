import type { Art } from "../../../../../art/hand/picture";
import { GOLD } from "../../../../../art/strikes/blades";
import { sickle } from "../../../../../art/strikes/bursts";
import { centred } from "../../../../../art/strikes/picture";

/** Blades that leave the hero. */
const blades: Art = {
  pictures: {
    whirl: centred([10, 190].map((from) => sickle(48, 44, from, from + 150, GOLD.edge)).join(""), 160),
  },
};

export default blades;
