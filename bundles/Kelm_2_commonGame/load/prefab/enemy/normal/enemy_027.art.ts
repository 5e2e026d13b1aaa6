import { frames } from "../../../../../../art/figures/bake";
import { powderImp } from "../../../../../../art/figures/looks/powder-imp";

export default frames("enemy_027", powderImp, { ani_walk: "walk", ani_skill_sf: "strike" });
