import { skeleton } from "../../../../../../art/figures/bake";
import { returned } from "../../../../../../art/figures/looks/returned";
import { wanderer } from "../../../../../../art/figures/looks/wanderer";

export default skeleton("boss_301", wanderer, { width: 300, height: 570, atlas: "boss_301", again: returned[301] });
