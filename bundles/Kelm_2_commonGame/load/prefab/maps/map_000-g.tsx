import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(
  <ArenaMap
    place="meadow"
    vignette={0x36502c}
    litter={["leaves", "leaves"]}
    scatter={["flowers_0", "flowers_1"]}
    flat={["path", "canes", "blossoms"]}
    standing={{
      bamboo_0: { sway: 1.2, shadow: 230 },
      bamboo_1: { sway: 1.2, shadow: 270 },
      peach: { sway: 0.8, shadow: 210 },
      plum: { sway: 0.8, shadow: 210 },
      rock_0: {},
      rock_1: {},
      lantern: { lamp: { y: 170, width: 420 } },
    }}
  />,
);
