import type { Picture } from "../../../art/hand/picture";
import { landscape } from "../../../art/scenery/landscape";

/** Fills the broadest and the tallest phone. */
const SIZE = { width: 960, height: 1680 };

const background = (name: string, svg: string): Picture => ({ ...SIZE, svg, density: 0.8, atlas: name });

export default {
  pictures: {
    /** Behind the chapters, whose moon gate hides the middle. */
    dawn: background("dawn", landscape(960, 1680, "dawn", { seed: 21, horizon: 0.68, sun: [0.5, 0.25, 128] })),
    /** Behind the hero and what he wears. */
    day: background("day", landscape(960, 1680, "day", { seed: 33, horizon: 0.56, sun: [0.5, 0.34, 170] })),
    dusk: background("dusk", landscape(960, 1680, "dusk", { seed: 9, horizon: 0.68, sun: [0.62, 0.3, 130] })),
    night: background("night", landscape(960, 1680, "night", { seed: 17, horizon: 0.68, sun: [0.4, 0.26, 120] })),
  },
};
