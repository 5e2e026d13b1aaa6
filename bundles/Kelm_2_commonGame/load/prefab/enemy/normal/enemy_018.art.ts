import { frames } from "../../../../../../art/figures/bake";
import { convict } from "../../../../../../art/figures/looks/convict";

export default frames("enemy_018", convict, { ani_walk: "walk", ani_skill_sf: "strike" });
