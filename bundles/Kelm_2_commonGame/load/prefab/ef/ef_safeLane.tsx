import { Node, Picture, prefab, ref } from "#engine";
import { SafeLane } from "../../../../../src/battle/enemies/bullets/SafeLane";

const ground = ref(Node);

export default prefab(
  <node>
    <SafeLane fill={ground} isForBody />
    <node name="ground" ref={ground}>
      <Picture frame="load/prefab/enemyBullet/swordForm/ground" />
    </node>
  </node>,
);
