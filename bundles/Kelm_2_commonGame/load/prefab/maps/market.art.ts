import { leaves, SCRAP } from "../../../../../art/arena/litter";
import { MARKET } from "../../../../../art/arena/soil";
import { wash } from "../../../../../art/arena/wash";
import { inArena } from "../../../parts/arenaArt";
import { cover, groundArt } from "../../../parts/groundArt";

const CRACKERS = ["#c8432f", "#dd6a48", "#c8432f", "#e8b552"];

/** The night market, after the crackers. */
export default groundArt("market", {
  ...wash(MARKET, 73),
  ...cover(MARKET),
  paper_0: inArena(160, 90, leaves(3, CRACKERS, { count: 15, spread: 58, size: 0.7, shape: SCRAP })),
  paper_1: inArena(110, 70, leaves(8, CRACKERS, { count: 7, spread: 36, size: 0.7, shape: SCRAP })),
});
