import { BoneFollower, Node, prefab, ref, Skeleton } from "#engine";
import { PlayerBullet_BoneClaw_Kelm } from "../../../../../src/battle/weapons/boneClaw/PlayerBullet_BoneClaw_Kelm";

const spine = ref(Skeleton);
const onFireNode = ref(Node);

export default prefab(
  <node>
    <PlayerBullet_BoneClaw_Kelm {...{ spine, onFireNode }} />
    <node name="spine">
      <Skeleton ref={spine} figure="load/prefab/playerBullet/boneClaw" />
      <node name="onFireNode" ref={onFireNode}>
        <BoneFollower bone="hand" />
      </node>
    </node>
  </node>,
);
