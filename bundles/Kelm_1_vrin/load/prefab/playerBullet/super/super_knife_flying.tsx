import { CircleCollider, prefab, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_Super_RotatingKnife_Flying_Kelm } from "../../../../../../src/battle/weapons/rotatingKnife/PlayerBullet_Super_RotatingKnife_Flying_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_RotatingKnife_Flying_Kelm />
    <CircleCollider radius={70} />
    <ZIndex_Kelm />
    <Sprite frame="load/prefab/playerBullet/whirl" />
  </node>,
);
