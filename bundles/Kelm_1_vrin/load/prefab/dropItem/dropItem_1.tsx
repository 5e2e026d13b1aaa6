import { Node, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { BaseDropItem_Kelm } from "../../../../../src/battle/arena/drops/BaseDropItem_Kelm";

const streak = ref(Node);

export default prefab(
  <node>
    <BaseDropItem_Kelm streak={streak} />
    <ZIndex_Kelm />
    <node name="streak" ref={streak}>
      <Sprite frame="load/prefab/dropItem/streak" />
    </node>
  </node>,
);
