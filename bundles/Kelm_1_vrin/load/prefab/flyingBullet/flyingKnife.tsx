import { BoxCollider, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { FlyingKnife_Kelm } from "../../../../../src/battle/weapons/rotatingKnife/FlyingKnife_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const box = ref(BoxCollider);
const sprite = ref(Sprite);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <FlyingKnife_Kelm boxCollider={box} sprite={sprite} />
    <BoxCollider ref={box} />
    <Sprite ref={sprite} />
    <ZIndex_Kelm />
  </node>,
);
