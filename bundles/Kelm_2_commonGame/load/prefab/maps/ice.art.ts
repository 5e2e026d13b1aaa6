import { footprints } from "../../../../../art/arena/fallen";
import { ICE } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** A pass in the high mountains that is closed until spring. */
export default groundArt("ice", {
  ...wash(ICE, 67, { strength: 0.7 }),
  ...cover(ICE),
  steps: inArena(260, 50, footprints("#9db8ca"), 1),
});
