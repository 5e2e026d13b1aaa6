import { skeleton } from "../../../../../../art/figures/bake";
import { snowLama } from "../../../../../../art/figures/looks/snow-lama";

export default skeleton("boss_310", snowLama, { width: 300, height: 570, atlas: "boss_310" });
