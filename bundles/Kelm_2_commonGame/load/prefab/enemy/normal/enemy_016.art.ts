import { frames } from "../../../../../../art/figures/bake";
import { chancellor } from "../../../../../../art/figures/looks/chancellor";

export default frames("enemy_016", chancellor, { ani_walk: "walk", ani_skill_sf: "strike" });
