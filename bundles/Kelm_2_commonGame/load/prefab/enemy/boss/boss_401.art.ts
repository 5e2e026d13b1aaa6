import { skeleton } from "../../../../../../art/figures/bake";
import { angler } from "../../../../../../art/figures/looks/chapter-masters";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_401", angler, { width: 300, height: 560, atlas: "boss_401", again: returned[401] });
