import { prefab } from "#engine";
import { PlayerBullet_Super_SummonBat_Kelm } from "../../../../../../src/battle/weapons/bats/PlayerBullet_Super_SummonBat_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Bats } from "../../../../parts/Bats";

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_SummonBat_Kelm />
    <Bats look="summonBat_night" air="bat_night" reach={230} />
  </node>,
);
