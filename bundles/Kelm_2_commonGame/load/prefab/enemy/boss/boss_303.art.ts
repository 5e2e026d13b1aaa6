import { skeleton } from "../../../../../../art/figures/bake";
import { hermit } from "../../../../../../art/figures/looks/masters";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_303", hermit, { width: 300, height: 570, atlas: "boss_303", again: returned[303] });
