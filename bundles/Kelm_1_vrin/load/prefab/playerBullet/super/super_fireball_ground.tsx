import { CircleCollider, ClipPlayer, Node, prefab, ref } from "#engine";
import { PlayerBullet_Super_FireBall_Ground_Kelm } from "../../../../../../src/battle/weapons/fireBall/PlayerBullet_Super_FireBall_Ground_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { StarFire } from "../../../../parts/StarFire";

const shadow = ref(Node);
const boom = ref(ClipPlayer);
const fire = ref(Node);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_FireBall_Ground_Kelm {...{ shadow, boom, fire }} />
    <CircleCollider radius={110} />
    <StarFire {...{ shadow, boom, fire }} />
  </node>,
);
