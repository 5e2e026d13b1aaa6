import { skeleton } from "../../../../../../art/figures/bake";
import { prince } from "../../../../../../art/figures/looks/masters";

export default skeleton("boss_312", prince, { width: 300, height: 570, atlas: "boss_312" });
