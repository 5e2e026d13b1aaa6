import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="forest"
    vignette={0x1a4a70}
    litter={["needles", "needles"]}
    scatter={["flowers"]}
    flat={["log", "bones", "mushrooms"]}
    centre={["moonlight"]}
    standing={{
      pine_0: { sway: 0.6, shadow: 190 },
      pine_1: { sway: 0.6, shadow: 190 },
      stump: {},
      rock_0: {},
      rock_1: {},
    }}
  />,
);
