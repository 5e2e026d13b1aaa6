import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="graves"
    vignette={0x16484a}
    litter={["leaves"]}
    scatter={["money", "weeds"]}
    flat={["bones", "planks", "heap"]}
    standing={{
      grave_0: {},
      grave_1: {},
      tree: {},
      pole: { carries: { picture: "paper", y: 380, sway: 5 } },
      censer: {},
    }}
  />,
);
