import type { Art } from "../../../../../art/hand/picture";
import { C } from "../../../../../art/hand/tokens";
import { inArena } from "../../../parts/arenaArt";

const EDGE = "#c22615";
const LIGHT = "#ffd9c2";

/** Flat shapes on the ground that warn of a blow, and what fills them. */
const marks: Art = {
  pictures: {
    disc: inArena(
      172,
      172,
      `<circle r="82" fill="${C.warning}" opacity=".3"/><circle r="83" fill="none" stroke="${EDGE}" stroke-width="4"/><circle r="76" fill="none" stroke="${LIGHT}" stroke-width="1.8" opacity=".75"/>`,
    ),
    discFill: inArena(172, 172, `<circle r="84" fill="${C.warning}" opacity=".5"/>`, 0.75),
    // Its head is that of the strip on which it grows, with an arrow that runs along.
    stripFill: {
      width: 120,
      height: 120,
      density: 0.7,
      edges: [30, 12, 62, 12],
      svg: `<path d="M0 6H85L113 60L85 114H0Z" fill="${C.warning}" opacity=".5"/><path d="M66 30L92 60L66 90M84 30L110 60L84 90" fill="none" stroke="${LIGHT}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round" opacity=".9"/>`,
    },
  },
};

export default marks;
