import { skeleton } from "../../../../../../art/figures/bake";
import { bearChief } from "../../../../../../art/figures/looks/beast-lords";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_307", bearChief, { width: 300, height: 570, atlas: "boss_307", again: returned[307] });
