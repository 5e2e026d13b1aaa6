import { skeleton } from "../../../../../../art/figures/bake";
import { ironGeneral } from "../../../../../../art/figures/looks/iron-general";

export default skeleton("boss_201", ironGeneral, { width: 200, height: 365, density: 1, atlas: "boss_201" });
