import { skeleton } from "../../../../../../art/figures/bake";
import { bearDemon } from "../../../../../../art/figures/looks/beast-lords";

export default skeleton("boss_308", bearDemon, { width: 300, height: 570, atlas: "boss_308" });
