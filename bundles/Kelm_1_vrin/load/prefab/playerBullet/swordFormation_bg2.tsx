import { Node, Picture, prefab, ref } from "#engine";
import { PlayerBullet_SwordFormation2_Circle_Kelm } from "../../../../../src/battle/weapons/swordFormation/PlayerBullet_SwordFormation2_Circle_Kelm";

const sprite = ref(Node);

export default prefab(
  <node>
    <PlayerBullet_SwordFormation2_Circle_Kelm sprite={sprite} />
    <node name="sprite" ref={sprite}>
      <Picture frame="load/prefab/playerBullet/taiji" opacity={170} />
    </node>
  </node>,
);
