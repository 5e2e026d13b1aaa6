import { BoxCollider, Picture, prefab, ref, Sprite } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { PB_203_BP_Kelm } from "../../../../../src/trial/weapons/glove/PB_203_BP_Kelm";

const sprite = ref(Sprite);
const looks = [1, 2, 3].map((i) => `load/bp/pb/pb_203_${i}`);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 600}>
    <PB_203_BP_Kelm sprite={sprite} sfArr={looks} />
    <BoxCollider offsetX={20} width={330} height={80} />
    <Picture ref={sprite} name="sprite" frame={looks[0]} />
    <Picture frame="load/bp/pb/pb_203_core" />
  </node>,
);
