import { CircleCollider, Picture, prefab, ref, Sprite } from "#engine";
import { PlayerBullet_Super_FireBall_Kelm } from "../../../../../../src/battle/weapons/fireBall/PlayerBullet_Super_FireBall_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const sprite = ref(Sprite);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_FireBall_Kelm sprite={sprite} />
    <CircleCollider radius={75} />
    <Picture ref={sprite} frame="load/prefab/playerBullet/star" />
  </node>,
);
