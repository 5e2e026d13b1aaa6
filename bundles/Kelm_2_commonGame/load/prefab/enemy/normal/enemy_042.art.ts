import { frames } from "../../../../../../art/figures/bake";
import { steppeSoldier } from "../../../../../../art/figures/looks/steppe-soldier";

export default frames("enemy_042", steppeSoldier, { ani_walk: "walk", ani_skill_sf: "strike" });
