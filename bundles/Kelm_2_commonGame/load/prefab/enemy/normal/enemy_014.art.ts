import { frames } from "../../../../../../art/figures/bake";
import { soldier } from "../../../../../../art/figures/looks/soldier";

export default frames("enemy_014", soldier, { ani_walk: "walk", ani_skill_sf: "thrust" });
