import { CircleCollider, Node, Picture, prefab, ref } from "#engine";
import { MotionTrail } from "../../../../../src/battle/weapons/MotionTrail";
import { PlayerBullet_TenThousandSnakes_Kelm } from "../../../../../src/battle/weapons/snakes/PlayerBullet_TenThousandSnakes_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_TenThousandSnakes_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={45} />
    <MotionTrail
      ref={body}
      frame="load/prefab/playerBullet/snake_body"
      length={26}
      headWidth={36}
      tailWidth={8}
      tailOpacity={255}
    />
    <node name="head" ref={head}>
      <Picture frame="load/prefab/playerBullet/snake_head" />
    </node>
  </node>,
);
