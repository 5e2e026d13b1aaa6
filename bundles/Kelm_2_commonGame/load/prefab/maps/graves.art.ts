import { bones, paperMoney, planks } from "../../../../../art/arena/fallen";
import { censer, deadTree, drawn, grave, grounded, spiritPaper, spiritPole } from "../../../../../art/arena/landmarks";
import { leaves, SCRAP, weeds } from "../../../../../art/arena/litter";
import { GRAVES } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { written } from "../../../../../art/hand/brush";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt, motes } from "../../../parts/groundArt";

const INK = "#5a4c40";
const DEAD_LEAVES = ["#b5764a", "#c99a58", "#9c7448"];

/** Dry earth in which the dead do not rest. */
export default groundArt("graves", {
  ...wash(GRAVES, 37),
  ...cover(GRAVES),
  leaves: inArena(90, 60, leaves(2, DEAD_LEAVES)),
  heap: inArena(160, 90, leaves(6, DEAD_LEAVES, { count: 16, spread: 56 })),
  weeds: inArena(130, 70, weeds(GRAVES.green)),
  money: inArena(140, 70, paperMoney(3)),
  bones: inArena(200, 100, bones(GRAVES.shade)),
  planks: inArena(160, 80, planks("#94795e")),
  grave_0: inArena(140, 220, grounded(92, grave(90), INK) + written("墓", 0, -50, 38, "#6f6a66")),
  grave_1: inArena(140, 220, grounded(92, grave(72), INK) + written("冢", 0, -40, 34, "#6f6a66")),
  tree: inArena(200, 400, grounded(64, deadTree(1), INK)),
  pole: inArena(100, 420, grounded(26, spiritPole(), INK)),
  paper: inArena(100, 240, drawn(spiritPaper(), INK) + written("魂", 0, 44, 19, "#8a6f5a")),
  censer: inArena(120, 220, grounded(76, censer(), INK)),
  ...motes(["#f6ecd2", "#d9c39a"], SCRAP),
});
