import { skeleton } from "../../../../../../art/figures/bake";
import { ghostBride } from "../../../../../../art/figures/looks/chapter-masters";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_402", ghostBride, { width: 300, height: 560, atlas: "boss_402", again: returned[402] });
