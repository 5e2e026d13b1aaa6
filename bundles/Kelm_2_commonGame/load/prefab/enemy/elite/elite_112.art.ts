import { skeleton } from "../../../../../../art/figures/bake";
import { goldPig } from "../../../../../../art/figures/looks/gold-pig";

export default skeleton("elite_112", goldPig, { width: 130, height: 178, density: 0.6, atlas: "elite_112" });
