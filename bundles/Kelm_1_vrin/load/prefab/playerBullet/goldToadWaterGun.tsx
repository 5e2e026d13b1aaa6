import { CircleCollider, prefab, ref, Skeleton } from "#engine";
import { PlayerBullet_GoldenToadWaterGun_Kelm } from "../../../../../src/battle/weapons/toads/PlayerBullet_GoldenToadWaterGun_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const spine = ref(Skeleton);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_GoldenToadWaterGun_Kelm spine={spine} />
    <CircleCollider radius={60} />
    <Skeleton ref={spine} figure="load/prefab/playerBullet/goldToadWaterGun" />
  </node>,
);
