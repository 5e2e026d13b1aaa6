import { skeleton } from "../../../../../../art/figures/bake";
import { warlord } from "../../../../../../art/figures/looks/warlord";

export default skeleton("boss_309", warlord, { width: 300, height: 570, atlas: "boss_309" });
