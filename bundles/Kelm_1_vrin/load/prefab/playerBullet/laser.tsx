import { Beam, BoxCollider, Node, Picture, prefab, ref } from "#engine";
import { Laser_1_Kelm } from "../../../../../src/battle/effects/Laser_1_Kelm";
import { PlayerBullet_Laser_Kelm } from "../../../../../src/battle/weapons/laser/PlayerBullet_Laser_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const collider = ref(BoxCollider);
const line = ref(Beam);
const endNode = ref(Node);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Laser_Kelm {...{ collider, line, endNode }} />
    <BoxCollider ref={collider} height={40} />
    <node name="line" anchorX={0} height={40} color={0xffb02e}>
      <Beam ref={line} />
      <Laser_1_Kelm mat={line} />
    </node>
    <node name="endNode" ref={endNode}>
      <Picture frame="ui/glow" width={130} height={130} color={0xffdf7a} />
    </node>
  </node>,
);
