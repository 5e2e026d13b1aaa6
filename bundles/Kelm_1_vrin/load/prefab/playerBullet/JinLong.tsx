import { CircleCollider, Node, prefab, ref } from "#engine";
import { PlayerBullet_JinLong_Kelm } from "../../../../../src/battle/weapons/dragon/PlayerBullet_JinLong_Kelm";
import { MotionTrail } from "../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Serpent } from "../../../parts/Serpent";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_JinLong_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={110} />
    <Serpent {...{ head, body }} length={24} headWidth={130} tailWidth={40} />
  </node>,
);
