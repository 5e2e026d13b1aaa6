import { frames } from "../../../../../../art/figures/bake";
import { horseArcher } from "../../../../../../art/figures/looks/horse-archer";

export default frames("enemy_043", horseArcher, { ani_walk: "walk", ani_skill_sf: "strike" });
