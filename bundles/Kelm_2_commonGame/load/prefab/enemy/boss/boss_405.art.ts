import { skeleton } from "../../../../../../art/figures/bake";
import { innerDemon } from "../../../../../../art/figures/looks/chapter-masters";

export default skeleton("boss_405", innerDemon, { width: 300, height: 560, atlas: "boss_405" });
