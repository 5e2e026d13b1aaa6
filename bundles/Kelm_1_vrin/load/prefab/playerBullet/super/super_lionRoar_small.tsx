import { CircleCollider, Node, Picture, prefab, ref } from "#engine";
import { TOP } from "../../../../../../src/battle/weapons/depths";
import { PlayerBullet_Super_LionRoar_Small_Kelm } from "../../../../../../src/battle/weapons/lionRoar/PlayerBullet_Super_LionRoar_Small_Kelm";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 700}>
    <PlayerBullet_Super_LionRoar_Small_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={80} />
    <MotionTrail
      ref={body}
      frame="load/prefab/playerBullet/dragon_body"
      length={26}
      headWidth={80}
      tailWidth={36}
      tailOpacity={255}
    />
    <node name="head" ref={head} scale={0.6}>
      <Picture frame="load/prefab/playerBullet/dragon_head" />
    </node>
  </node>,
);
