import { frames } from "../../../../../../art/figures/bake";
import { colossus } from "../../../../../../art/figures/looks/colossus";

export default frames("enemy_048", colossus, { ani_walk: "walk", ani_skill_sf: "strike" });
