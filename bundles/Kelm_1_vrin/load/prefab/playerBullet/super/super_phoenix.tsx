import { BoxCollider, prefab, ref, Skeleton } from "#engine";
import { PlayerBullet_Super_Phoenix_Kelm } from "../../../../../../src/battle/weapons/phoenix/PlayerBullet_Super_Phoenix_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const spine = ref(Skeleton);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_Phoenix_Kelm spine={spine} />
    <BoxCollider width={240} height={200} />
    <Skeleton ref={spine} figure="load/prefab/playerBullet/super_phoenix" />
  </node>,
);
