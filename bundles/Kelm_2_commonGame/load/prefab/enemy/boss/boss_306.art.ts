import { skeleton } from "../../../../../../art/figures/bake";
import { abbot } from "../../../../../../art/figures/looks/masters";

export default skeleton("boss_306", abbot, { width: 300, height: 570, atlas: "boss_306" });
