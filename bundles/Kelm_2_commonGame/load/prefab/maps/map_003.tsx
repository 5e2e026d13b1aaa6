import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="camp"
    vignette={0x2a2f66}
    motes={{ count: 170, wind: { x: -150, y: -210 } }}
    scatter={["steps", "mud"]}
    flat={["wheel", "planks", "steps"]}
    centre={["ashes"]}
    standing={{
      banner_pole: { carries: { picture: "banner", x: 10, y: 490, sway: 4 } },
      post: { carries: { picture: "lantern", x: 72, y: 268, sway: 6 }, lamp: { x: 72, y: 190, width: 560 } },
      drum: {},
      rack: {},
      tent: {},
      cart: {},
      barricade: {},
      rock: {},
    }}
  />,
);
