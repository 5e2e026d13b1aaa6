import { skeleton } from "../../../../../../art/figures/bake";
import { hermit } from "../../../../../../art/figures/looks/masters";

export default skeleton("boss_303", hermit, { width: 300, height: 570, atlas: "boss_303" });
