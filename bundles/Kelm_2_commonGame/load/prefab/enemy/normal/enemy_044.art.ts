import { frames } from "../../../../../../art/figures/bake";
import { shieldBearer } from "../../../../../../art/figures/looks/shield-bearer";

export default frames("enemy_044", shieldBearer, { ani_walk_s: "walk", ani_walk: "bare", ani_skill_sf: "charge" });
