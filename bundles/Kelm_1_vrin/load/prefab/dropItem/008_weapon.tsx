import { Node, Picture, prefab, ref } from "#engine";
import { WeaponDropItem_Kelm } from "../../../../../src/battle/arena/drops/WeaponDropItem_Kelm";
import { Ani_ScaleForever } from "../../../../../src/framework/widgets/Ani_ScaleForever";
import { DropLight } from "../../../parts/DropLight";

const knife = ref(Node);
const light = ref(Node);

export default prefab(
  <node>
    <WeaponDropItem_Kelm actNode={knife} lightNode={light} />
    <Ani_ScaleForever />
    <DropLight ref={light} />
    <node name="actNode" ref={knife} y={80}>
      <Picture frame="load/prefab/dropItem/knife" />
    </node>
  </node>,
);
