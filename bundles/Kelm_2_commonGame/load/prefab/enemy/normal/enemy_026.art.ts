import { frames } from "../../../../../../art/figures/bake";
import { umbrellaLady } from "../../../../../../art/figures/looks/umbrella-lady";

export default frames("enemy_026", umbrellaLady, { ani_walk: "walk", ani_skill_sf: "strike" });
