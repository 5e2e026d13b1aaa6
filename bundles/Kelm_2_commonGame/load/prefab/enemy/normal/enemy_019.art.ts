import { frames } from "../../../../../../art/figures/bake";
import { rebel } from "../../../../../../art/figures/looks/rebel";

export default frames("enemy_019", rebel, { ani_walk: "walk", ani_skill_sf: "strike" });
