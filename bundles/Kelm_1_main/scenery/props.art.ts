import { boxOf } from "../../../art/hand/box";
import type { Picture } from "../../../art/hand/picture";
import { cloud, crane } from "../../../art/scenery/landscape";
import { bamboo, lantern, ledge, pagoda, pine, rock } from "../../../art/scenery/props";

/** What may move on its own before a background; the canvas lies close around it. */
function prop(svg: string): Picture {
  const { left, top, right, bottom } = boxOf(svg);
  return { svg, left: left - 3, top: top - 3, width: right - left + 6, height: bottom - top + 6, atlas: "scenery" };
}

export default {
  pictures: {
    ledge: prop(ledge(0, 0, 420)),
    pine: prop(pine(0, 0, 1)),
    bamboo: prop(bamboo(0, 0, 1, 4)),
    rock: prop(rock(0, 0, 1)),
    lantern: prop(lantern(0, 0, 1)),
    pagoda: prop(pagoda(0, 0, 1)),
    cloud: prop(cloud(0, 0)),
    crane: prop(crane(0, 0, 1)),
  },
};
