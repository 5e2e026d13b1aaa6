import { treasure } from "../../../../../art/arena/finds";
import { JADE } from "../../../../../art/arena/soil";
import { slabs, wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** The dragon's terrace, and some of what he has gathered. */
export default groundArt("jade", {
  ...wash(JADE, 101, { density: 0.3, strength: 0.6, paving: slabs(JADE, 5) }),
  ...cover(JADE),
  treasure_0: inArena(120, 60, treasure(2)),
  treasure_1: inArena(120, 60, treasure(7)),
});
