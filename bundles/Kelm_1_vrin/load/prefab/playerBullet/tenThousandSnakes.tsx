import { CircleCollider, Node, prefab, ref } from "#engine";
import { MotionTrail } from "../../../../../src/battle/weapons/MotionTrail";
import { PlayerBullet_TenThousandSnakes_Kelm } from "../../../../../src/battle/weapons/snakes/PlayerBullet_TenThousandSnakes_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Serpent } from "../../../parts/Serpent";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_TenThousandSnakes_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={45} />
    <Serpent {...{ head, body }} kind="snake" length={26} headWidth={36} tailWidth={8} />
  </node>,
);
