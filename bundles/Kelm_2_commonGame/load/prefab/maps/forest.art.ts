import { bones, log } from "../../../../../art/arena/fallen";
import { drawn, grounded, pine, rock, stump } from "../../../../../art/arena/landmarks";
import { flowers, leaves, mushrooms, SPARK } from "../../../../../art/arena/litter";
import { FOREST } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { glow } from "../../../../../art/hand/strokes";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt, motes } from "../../../parts/groundArt";

const MOSS = "#7fa488";
const INK = "#3f504c";

/** Where wolves hunt, under the moon. */
export default groundArt("forest", {
  ...wash(FOREST, 23),
  ...cover(FOREST),
  needles: inArena(90, 60, leaves(4, ["#5d7f6c", "#8c7a5c", "#a3936c"], { count: 5, size: 0.55 })),
  mushrooms: inArena(110, 60, mushrooms("#a88a72")),
  flowers: inArena(90, 50, flowers(6, "#cfe0e4", 3)),
  moonlight: inArena(520, 260, glow(0, 0, 250, 120, "#e2ecd0", 0.5, 0.6), 0.3),
  log: inArena(200, 70, log("#87766a")),
  bones: inArena(200, 100, bones(FOREST.shade)),
  pine_0: inArena(340, 560, drawn(pine(1), INK)),
  pine_1: inArena(340, 560, drawn(pine(-1, "#7ca792"), INK)),
  stump: inArena(140, 140, grounded(92, stump(), INK)),
  rock_0: inArena(160, 180, grounded(110, rock(0, "#9aa6a6", { moss: MOSS }), INK)),
  rock_1: inArena(160, 200, grounded(84, rock(2, "#a1acaa", { moss: MOSS }), INK)),
  ...motes(["#f4ff9e", "#c8ffd8"], SPARK, true),
});
