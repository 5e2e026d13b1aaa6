import { skeleton } from "../../../../../../art/figures/bake";
import { returned } from "../../../../../../art/figures/looks/returned";
import { wolfKing } from "../../../../../../art/figures/looks/wolf-king";

export default skeleton("boss_106", wolfKing, {
  width: 320,
  height: 345,
  density: 0.95,
  atlas: "boss_106",
  again: returned[106],
});
