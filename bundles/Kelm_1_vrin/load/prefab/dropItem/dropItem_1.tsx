import { Node, prefab, ref, Sprite } from "#engine";
import { ZIndex_Offset_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Offset_Kelm";
import { BaseDropItem_Kelm } from "../../../../../src/battle/arena/drops/BaseDropItem_Kelm";

const streak = ref(Node);
const depth = ref(ZIndex_Offset_Kelm);

export default prefab(
  <node>
    <BaseDropItem_Kelm streak={streak} depth={depth} />
    <ZIndex_Offset_Kelm ref={depth} />
    <node name="streak" ref={streak}>
      <Sprite frame="load/prefab/dropItem/streak" />
    </node>
  </node>,
);
