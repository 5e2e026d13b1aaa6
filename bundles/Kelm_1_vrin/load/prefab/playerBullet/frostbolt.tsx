import { BoxCollider, Picture, prefab } from "#engine";
import { ZIndex_Offset_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Offset_Kelm";
import { PlayerBullet_Frostbolt_Kelm } from "../../../../../src/battle/weapons/frost/PlayerBullet_Frostbolt_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Frostbolt_Kelm />
    <BoxCollider width={110} height={60} />
    <ZIndex_Offset_Kelm />
    <Picture frame="load/prefab/ef/crystal" angle={-90} scale={2} />
  </node>,
);
