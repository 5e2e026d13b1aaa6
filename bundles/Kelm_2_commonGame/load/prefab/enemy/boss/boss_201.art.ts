import { skeleton } from "../../../../../../art/figures/bake";
import { ironGeneral } from "../../../../../../art/figures/looks/iron-general";
import { returned } from "../../../../../../art/figures/looks/returned";

export default skeleton("boss_201", ironGeneral, {
  width: 200,
  height: 365,
  density: 1,
  atlas: "boss_201",
  again: returned[201],
});
