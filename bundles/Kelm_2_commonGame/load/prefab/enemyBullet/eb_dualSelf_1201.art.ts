import { skeleton } from "../../../../../art/figures/bake";
import { hermitSelf } from "../../../../../art/figures/looks/masters";

export default skeleton("dualSelf", hermitSelf, { width: 300, height: 570, atlas: "boss_303" });
