import { skeleton } from "../../../../../../art/figures/bake";
import { elder } from "../../../../../../art/figures/looks/elder";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_302", elder, { width: 300, height: 570, atlas: "boss_302", again: returned[302] });
