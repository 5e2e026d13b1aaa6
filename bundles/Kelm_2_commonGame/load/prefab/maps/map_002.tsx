import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="ruins"
    vignette={0x4a3c30}
    litter={["leaves_0", "leaves_1"]}
    scatter={["leaves_0"]}
    flat={["tiles", "heap", "weeds"]}
    centre={["plate"]}
    standing={{
      stele: {},
      column_0: {},
      column_1: {},
      bell: {},
      lantern: { lamp: { y: 170, width: 480 } },
      rock: {},
    }}
  />,
);
