import { Node, prefab, ref, Sprite } from "#engine";
import { BaseDropItem_Kelm } from "../../../../../src/battle/arena/drops/BaseDropItem_Kelm";

const streak = ref(Node);

export default prefab(
  <node>
    <BaseDropItem_Kelm streak={streak} />
    <node name="streak" ref={streak}>
      <Sprite frame="load/prefab/dropItem/streak" />
    </node>
  </node>,
);
