import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { wave } from "../../../../../art/strikes/bursts";
import { inArena } from "../../../../Kelm_2_commonGame/parts/arenaArt";

/** Foul air on the ground, as far as the bats bite. */
const air = (color: string, edge: string): string =>
  glow(0, 0, 80, 56, color, 0.55) + wave(70, 6, edge, 0.68) + wave(46, 4, edge, 0.68);

const bats: Art = {
  atlas: "batAir",
  pictures: {
    bat_plague: inArena(170, 124, air("#8fe04a", "#b8f07a")),
    bat_night: inArena(170, 124, air("#8a4ae0", "#d0a0ff")),
  },
};

export default bats;
