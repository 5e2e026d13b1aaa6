import { blot } from "../../../../../art/arena/finds";
import { PAPER } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

const INK = "#4a4656";

/** Where the ghosts come from, the world is not finished yet. */
export default groundArt("paper", {
  ...wash(PAPER, 97),
  ...cover(PAPER),
  blot_0: inArena(220, 120, blot(2, INK), 0.7),
  blot_1: inArena(220, 120, blot(6, INK), 0.7),
});
