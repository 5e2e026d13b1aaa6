import { frames } from "../../../../../../art/figures/bake";
import { hunter } from "../../../../../../art/figures/looks/hunter";

export default frames("enemy_025", hunter, { ani_walk: "walk", ani_skill_sf: "strike" });
