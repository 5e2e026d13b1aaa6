import { BoxCollider, Node, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { PlayerBullet_SFKnife_Kelm } from "../../../../../../src/battle/weapons/flyingKnife/PlayerBullet_SFKnife_Kelm";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const looks = [ref(Node), ref(Node)];
const trail = ref(MotionTrail);
const ribbons = ["ice", "gold"].map((color) => `load/prefab/playerBullet/ribbon_${color}`);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_SFKnife_Kelm looks={looks} motionTrail={trail} ribbons={ribbons} />
    <BoxCollider width={240} height={150} />
    <ZIndex_Kelm />
    <MotionTrail ref={trail} frame={ribbons[0]} length={9} headWidth={58} tailWidth={6} />
    {looks.map((look, i) => (
      <node ref={look} scale={1.7}>
        <Sprite frame={`load/prefab/playerBullet/splinter_${i + 1}`} />
      </node>
    ))}
  </node>,
);
