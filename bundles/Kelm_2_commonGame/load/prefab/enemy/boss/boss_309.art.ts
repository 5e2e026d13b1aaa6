import { skeleton } from "../../../../../../art/figures/bake";
import { khan } from "../../../../../../art/figures/looks/masters";

export default skeleton("boss_309", khan, { width: 300, height: 570, atlas: "boss_309" });
