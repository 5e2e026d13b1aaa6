import { skeleton } from "../../../../../../art/figures/bake";
import { ghostBride } from "../../../../../../art/figures/looks/chapter-masters";

export default skeleton("boss_402", ghostBride, { width: 300, height: 560, atlas: "boss_402" });
