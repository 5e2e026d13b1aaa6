import { skeleton } from "../../../../../../art/figures/bake";
import { lamaSelf } from "../../../../../../art/figures/looks/snow-lama";

export default skeleton("boss_311", lamaSelf, { width: 300, height: 570, atlas: "boss_311" });
