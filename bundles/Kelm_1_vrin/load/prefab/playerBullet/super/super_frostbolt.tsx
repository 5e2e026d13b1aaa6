import { CircleCollider, prefab, ref, Skeleton } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_Super_Frostbolt_Kelm } from "../../../../../../src/battle/weapons/frost/PlayerBullet_Super_Frostbolt_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const spine = ref(Skeleton);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_Frostbolt_Kelm spine={spine} />
    <CircleCollider radius={110} />
    <ZIndex_Kelm />
    <Skeleton ref={spine} figure="load/prefab/playerBullet/super/super_frostbolt" />
  </node>,
);
