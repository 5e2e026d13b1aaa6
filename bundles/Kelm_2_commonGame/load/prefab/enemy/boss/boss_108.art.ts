import { skeleton } from "../../../../../../art/figures/bake";
import { returned } from "../../../../../../art/figures/looks/returned";
import { windDemon } from "../../../../../../art/figures/looks/wind-demon";

export default skeleton("boss_108", windDemon, {
  width: 220,
  height: 316,
  density: 1.1,
  atlas: "boss_108",
  again: returned[108],
});
