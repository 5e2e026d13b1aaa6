import { drawn, maple } from "../../../../../art/arena/landmarks";
import { leaves } from "../../../../../art/arena/litter";
import { MAPLE } from "../../../../../art/arena/soil";
import { slabs, wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

/** Paler than the demons who run over them. */
const FALLEN = ["#dc9a70", "#e6b272", "#d88c68", "#eec686"];

/** The yard of a temple that was given up long ago, in late autumn. */
export default groundArt("maple", {
  ...wash(MAPLE, 59, { density: 0.25, strength: 0.5, paving: slabs(MAPLE, 9) }),
  ...cover(MAPLE),
  leaves: inArena(110, 70, leaves(2, FALLEN, { count: 5, spread: 38 })),
  heap: inArena(190, 100, leaves(6, FALLEN, { count: 26, spread: 66 })),
  tree_0: inArena(220, 500, drawn(maple(6, "#e2693a"), "#6b3f32")),
  tree_1: inArena(220, 500, drawn(maple(11, "#eb9a44"), "#6b3f32")),
});
