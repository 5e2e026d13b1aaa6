import { skeleton } from "../../../../../../art/figures/bake";
import { blackUsher } from "../../../../../../art/figures/looks/chapter-masters";

export default skeleton("boss_404", blackUsher, { width: 300, height: 560, atlas: "boss_404" });
