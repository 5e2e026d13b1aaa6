import { skeleton } from "../../../../../../art/figures/bake";
import { corpseKing } from "../../../../../../art/figures/looks/corpse-king";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_107", corpseKing, {
  width: 210,
  height: 385,
  density: 0.95,
  atlas: "boss_107",
  again: returned[107],
});
