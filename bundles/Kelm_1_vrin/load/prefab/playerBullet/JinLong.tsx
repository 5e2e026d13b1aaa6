import { CircleCollider, Node, Picture, prefab, ref } from "#engine";
import { PlayerBullet_JinLong_Kelm } from "../../../../../src/battle/weapons/dragon/PlayerBullet_JinLong_Kelm";
import { MotionTrail } from "../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_JinLong_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={110} />
    <MotionTrail
      ref={body}
      frame="load/prefab/playerBullet/dragon_body"
      length={24}
      headWidth={130}
      tailWidth={40}
      tailOpacity={255}
    />
    <node name="head" ref={head}>
      <Picture frame="load/prefab/playerBullet/dragon_head" />
    </node>
  </node>,
);
