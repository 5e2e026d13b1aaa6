import { frames } from "../../../../../../art/figures/bake";
import { brute } from "../../../../../../art/figures/looks/brute";

export default frames("enemy_011", brute, { ani_walk: "walk", ani_skill_sf: "strike" });
