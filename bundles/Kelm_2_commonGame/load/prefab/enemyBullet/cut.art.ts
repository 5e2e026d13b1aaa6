import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { inArena } from "../../../parts/arenaArt";
import { CORE, PALE, RED } from "./parts/menace";

/** One cut of the wanderer's sword, from end to end. */
const cut: Art = {
  atlas: "boss_301",
  pictures: {
    cut: inArena(
      360,
      60,
      `${glow(0, 0, 178, 28, "#ff4a22", 0.9, 0.5)}<path d="M-176 0Q0 -17 176 0Q0 17 -176 0Z" fill="${RED}" stroke="${PALE}" stroke-width="3"/><path d="M-130 0Q10 -8 150 0Q10 8 -130 0Z" fill="${CORE}"/>`,
      0.8,
    ),
  },
};

export default cut;
