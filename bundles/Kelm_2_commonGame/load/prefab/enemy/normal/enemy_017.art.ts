import { frames } from "../../../../../../art/figures/bake";
import { nightBlade } from "../../../../../../art/figures/looks/night-blade";

export default frames("enemy_017", nightBlade, { ani_walk: "walk", ani_skill_sf: "strike" });
