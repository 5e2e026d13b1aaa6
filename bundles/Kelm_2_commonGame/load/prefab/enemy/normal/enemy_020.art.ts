import { frames } from "../../../../../../art/figures/bake";
import { snowLeopard } from "../../../../../../art/figures/looks/snow-leopard";

export default frames("enemy_020", snowLeopard, { ani_walk: "walk", ani_skill_sf: "strike" });
