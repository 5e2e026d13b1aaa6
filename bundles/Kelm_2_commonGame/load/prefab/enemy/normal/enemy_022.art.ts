import { frames } from "../../../../../../art/figures/bake";
import { ghostMask } from "../../../../../../art/figures/looks/ghost-mask";

export default frames("enemy_022", ghostMask, { ani_walk: "walk", ani_skill_sf: "strike" });
