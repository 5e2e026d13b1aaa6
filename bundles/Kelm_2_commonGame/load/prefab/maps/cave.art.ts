import { crystals } from "../../../../../art/arena/finds";
import { mushrooms } from "../../../../../art/arena/litter";
import { CAVE } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** Below the mountain, where only bats find their way. */
export default groundArt("cave", {
  ...wash(CAVE, 61),
  ...cover(CAVE),
  crystals_0: inArena(150, 110, crystals(2, "#7fe0e6")),
  crystals_1: inArena(150, 110, crystals(5, "#c79af4")),
  mushrooms: inArena(110, 60, mushrooms("#7fd0cc")),
});
