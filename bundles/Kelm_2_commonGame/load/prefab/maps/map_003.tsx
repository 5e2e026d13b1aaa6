import { prefab } from "#engine";
import { ArenaMap } from "../../../parts/ArenaMap";

export default prefab(<ArenaMap grounds={["load/prefab/maps/camp"]} />);
