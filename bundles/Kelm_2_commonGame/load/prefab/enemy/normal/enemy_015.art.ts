import { frames } from "../../../../../../art/figures/bake";
import { ghostSoldier } from "../../../../../../art/figures/looks/ghost-soldier";

export default frames("enemy_015", ghostSoldier, { ani_walk: "walk", ani_skill_sf: "strike" });
