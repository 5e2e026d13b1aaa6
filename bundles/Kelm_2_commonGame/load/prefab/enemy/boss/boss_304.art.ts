import { skeleton } from "../../../../../../art/figures/bake";
import { returned } from "../../../../../../art/figures/looks/returned";
import { youngWolf } from "../../../../../../art/figures/looks/young-wolf";

export default skeleton("boss_304", youngWolf, { width: 450, height: 480, atlas: "boss_304", again: returned[304] });
