import { BoxCollider, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_SFKnife_Kelm } from "../../../../../../src/battle/weapons/flyingKnife/PlayerBullet_SFKnife_Kelm";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const blade = ref(Sprite);
const trail = ref(MotionTrail);
const blades = ["splinter_1", "splinter_2"].map((name) => `load/prefab/playerBullet/${name}`);
const ribbons = ["ice", "gold"].map((color) => `load/prefab/playerBullet/ribbon_${color}`);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} width={374} height={136}>
    <PlayerBullet_SFKnife_Kelm {...{ blade, blades, ribbons }} motionTrail={trail} />
    <BoxCollider width={240} height={150} />
    <ZIndex_Kelm />
    <MotionTrail ref={trail} frame={ribbons[0]} length={9} headWidth={58} tailWidth={6} />
    <Sprite ref={blade} frame={blades[0]} />
  </node>,
);
