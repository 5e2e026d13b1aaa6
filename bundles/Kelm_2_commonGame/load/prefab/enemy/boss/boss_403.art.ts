import { skeleton } from "../../../../../../art/figures/bake";
import { whiteUsher } from "../../../../../../art/figures/looks/chapter-masters";

export default skeleton("boss_403", whiteUsher, { width: 300, height: 560, atlas: "boss_403" });
