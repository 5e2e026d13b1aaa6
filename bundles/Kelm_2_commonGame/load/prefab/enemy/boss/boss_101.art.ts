import { skeleton } from "../../../../../../art/figures/bake";
import { mountainKing } from "../../../../../../art/figures/looks/mountain-king";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_101", mountainKing, {
  width: 210,
  height: 352,
  density: 1.05,
  atlas: "boss_101",
  again: returned[101],
});
