import { frames } from "../../../../../../art/figures/bake";
import { cobra } from "../../../../../../art/figures/looks/cobra";

export default frames("enemy_021", cobra, { ani_walk: "walk", ani_skill_sf: "strike" });
