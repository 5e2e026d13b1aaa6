import { skeleton } from "../../../../../../art/figures/bake";
import { treasurePig } from "../../../../../../art/figures/looks/gold-pig";

export default skeleton("elite_113", treasurePig, { width: 170, height: 245, density: 1, atlas: "elite_113" });
