import { skeleton } from "../../../../../../art/figures/bake";
import { abbot } from "../../../../../../art/figures/looks/masters";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_306", abbot, { width: 300, height: 570, atlas: "boss_306", again: returned[306] });
