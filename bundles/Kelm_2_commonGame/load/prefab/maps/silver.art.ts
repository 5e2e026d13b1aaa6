import { bones } from "../../../../../art/arena/fallen";
import { SILVER } from "../../../../../art/arena/soil";
import { slabs, wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** A ruin by moonlight, over which clouds are chased. */
export default groundArt("silver", {
  ...wash(SILVER, 83, { density: 0.25, strength: 0.6, paving: slabs(SILVER, 11) }),
  ...cover(SILVER),
  bones: inArena(200, 100, bones(SILVER.shade)),
});
