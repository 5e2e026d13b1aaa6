import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="flames"
    dusk={0x7a2c18}
    scatter={["cracks_0", "cracks_1"]}
    flat={["lava_1", "cracks_0"]}
    centre={["lava_0"]}
    standing={{ rock_0: {}, rock_1: {} }}
  />,
);
