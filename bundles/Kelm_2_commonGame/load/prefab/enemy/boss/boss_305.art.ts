import { skeleton } from "../../../../../../art/figures/bake";
import { tigerLord } from "../../../../../../art/figures/looks/beast-lords";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_305", tigerLord, { width: 300, height: 570, atlas: "boss_305", again: returned[305] });
