import { frames } from "../../../../../../art/figures/bake";
import { enraged } from "../../../../../../art/figures/looks/enraged";

export default frames("enemy_046", enraged, { ani_walk: "walk", ani_skill_sf: "strike" });
