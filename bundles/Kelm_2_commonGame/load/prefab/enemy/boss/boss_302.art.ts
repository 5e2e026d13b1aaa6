import { skeleton } from "../../../../../../art/figures/bake";
import { elder } from "../../../../../../art/figures/looks/elder";

export default skeleton("boss_302", elder, { width: 300, height: 570, atlas: "boss_302" });
