import { BoxCollider, Node, Picture, prefab, ref } from "#engine";
import { PlayerBullet_Super_Phoenix_Ground_Kelm } from "../../../../../../src/battle/weapons/phoenix/PlayerBullet_Super_Phoenix_Ground_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const collider = ref(BoxCollider);
const sprite = ref(Node);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_Phoenix_Ground_Kelm collider={collider} sprite={sprite} />
    <BoxCollider ref={collider} width={130} enabled={false} />
    <node name="sprite" ref={sprite}>
      <Picture frame="load/prefab/playerBullet/phoenix_fire" anchorY={0} />
    </node>
  </node>,
);
