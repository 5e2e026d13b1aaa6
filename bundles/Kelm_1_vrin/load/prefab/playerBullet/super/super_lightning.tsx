import { CircleCollider, ClipPlayer, prefab, ref } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_Super_Lightning_Kelm } from "../../../../../../src/battle/weapons/lightning/PlayerBullet_Super_Lightning_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Bolt } from "../../../../../Kelm_2_commonGame/parts/Bolt";

const anim = ref(ClipPlayer);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <Bolt anim={anim} />
    <PlayerBullet_Super_Lightning_Kelm anim={anim} />
    <CircleCollider radius={165} offsetY={30} />
    <ZIndex_Kelm />
  </node>,
);
