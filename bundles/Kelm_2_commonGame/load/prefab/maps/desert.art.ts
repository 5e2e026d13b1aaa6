import { bones } from "../../../../../art/arena/fallen";
import { oxSkull, sandWaves } from "../../../../../art/arena/finds";
import { DESERT } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** The road to the west, as far as there is one. */
export default groundArt("desert", {
  ...wash(DESERT, 89),
  ...cover(DESERT),
  waves: inArena(260, 90, sandWaves(DESERT.deep), 0.9),
  skull: inArena(130, 90, oxSkull()),
  bones: inArena(200, 100, bones(DESERT.shade)),
});
