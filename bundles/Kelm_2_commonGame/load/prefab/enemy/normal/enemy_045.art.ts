import { frames } from "../../../../../../art/figures/bake";
import { sworn } from "../../../../../../art/figures/looks/sworn";

export default frames("enemy_045", sworn, { ani_walk: "walk", ani_skill_sf: "strike", ani_die: "die" });
