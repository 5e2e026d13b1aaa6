import { skeleton } from "../../../../../../art/figures/bake";
import { bearDemon } from "../../../../../../art/figures/looks/beast-lords";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_308", bearDemon, { width: 300, height: 570, atlas: "boss_308", again: returned[308] });
