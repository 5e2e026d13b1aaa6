import { emberCracks, lava } from "../../../../../art/arena/flames";
import { CINDERS } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** Half way up the fire mountain. */
export default groundArt("cinders", {
  ...wash(CINDERS, 79),
  ...cover(CINDERS),
  cracks_0: inArena(280, 110, emberCracks(3)),
  cracks_1: inArena(280, 110, emberCracks(8)),
  lava: inArena(240, 140, lava(2, 62)),
});
