import { CircleCollider, Picture, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_Super_Frostbolt_Samll_Kelm } from "../../../../../../src/battle/weapons/frost/PlayerBullet_Super_Frostbolt_Samll_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_Frostbolt_Samll_Kelm />
    <CircleCollider radius={40} />
    <ZIndex_Kelm />
    <Picture frame="load/prefab/ef/crystal" angle={-90} scale={1.4} />
  </node>,
);
