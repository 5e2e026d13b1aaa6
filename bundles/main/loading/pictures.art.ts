import { frames } from "../../../art/figures/bake";
import { hero } from "../../../art/figures/looks/hero";
import { peopleMoves } from "../../../art/figures/people-moves";
import type { Art, Picture } from "../../../art/hand/picture";
import { loadingBar } from "../../../art/kit/loading-bar";
import { firstSight, HEIGHT, logo, WIDTH } from "../../../art/scenery/first-sight";
import * as valley from "../../../art/scenery/valley";

/** He runs along the bar while the game loads. */
const { pictures: steps, clips } = frames("runner", { ...hero, moves: { run: peopleMoves.run } }, { run: "run" });

const first = (pictures: Record<string, Picture>): [string, Picture][] =>
  Object.entries(pictures).map(([name, picture]) => [name, { ...picture, atlas: "first" }]);

export default {
  pictures: {
    background: { svg: firstSight, width: WIDTH, height: HEIGHT, density: 1, atlas: "first-sight" },
    /** The page shows it round the game where there is room. */
    valley: { svg: valley.valley, width: valley.WIDTH, height: valley.HEIGHT, density: 0.8, atlas: "valley" },
    ...Object.fromEntries(first({ logo: { svg: logo, width: 480, height: 270 }, ...loadingBar, ...steps })),
  },
  clips,
} satisfies Art;
