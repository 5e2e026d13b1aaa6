import { CircleCollider, prefab, Skeleton } from "#engine";
import { PlayerBullet_Phoenix_Kelm } from "../../../../../src/battle/weapons/phoenix/PlayerBullet_Phoenix_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Phoenix_Kelm />
    <CircleCollider radius={110} />
    <Skeleton figure="load/prefab/playerBullet/phoenix" />
  </node>,
);
