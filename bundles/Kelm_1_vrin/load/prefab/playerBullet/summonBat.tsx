import { prefab } from "#engine";
import { PlayerBullet_SummonBat_Kelm } from "../../../../../src/battle/weapons/bats/PlayerBullet_SummonBat_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Bats } from "../../../parts/Bats";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_SummonBat_Kelm />
    <Bats look="summonBat" air="bat_plague" reach={105} />
  </node>,
);
