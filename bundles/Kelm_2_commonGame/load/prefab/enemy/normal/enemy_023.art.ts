import { frames } from "../../../../../../art/figures/bake";
import { fireCrow } from "../../../../../../art/figures/looks/fire-crow";

export default frames("enemy_023", fireCrow, { ani_walk: "walk", ani_skill_sf: "strike" });
