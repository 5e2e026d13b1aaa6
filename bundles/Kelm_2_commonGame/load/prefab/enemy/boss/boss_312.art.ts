import { skeleton } from "../../../../../../art/figures/bake";
import { nightPrince } from "../../../../../../art/figures/looks/night-prince";

export default skeleton("boss_312", nightPrince, { width: 300, height: 570, atlas: "boss_312" });
