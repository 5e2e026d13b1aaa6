import { frames } from "../../../../../../art/figures/bake";
import { enragedArcher } from "../../../../../../art/figures/looks/enraged";

export default frames("enemy_047", enragedArcher, { ani_walk: "walk", ani_skill_sf: "strike" });
