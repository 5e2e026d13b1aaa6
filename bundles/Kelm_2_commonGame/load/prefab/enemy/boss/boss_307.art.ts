import { skeleton } from "../../../../../../art/figures/bake";
import { bearChief } from "../../../../../../art/figures/looks/beast-lords";

export default skeleton("boss_307", bearChief, { width: 300, height: 570, atlas: "boss_307" });
