import { BoxCollider, ClipPlayer, Picture, prefab, ref, Sprite } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { PB_205_BP_Kelm } from "../../../../../src/trial/weapons/knives/PB_205_BP_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";
import { levelClips, levelFrames } from "../../../parts/levelClips";

const sprite = ref(Sprite);
const trail = ref(ClipPlayer);
const looks = levelFrames("pb_205");

/** The better the knife, the longer the cut that it leaves in the air. */
const clips = levelClips((level) => ({
  length: 0.25,
  tracks: [track("cut", "scaleX", 0.25, [0, 0.85 + 0.2 * level])],
}));

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 600}>
    <PB_205_BP_Kelm sprite={sprite} sfArr={looks} anim_trail={trail} />
    <BoxCollider offsetX={40} width={170} height={80} />
    <node name="trail">
      <ClipPlayer ref={trail} clips={clips} />
      <Picture name="cut" frame="load/bp/pb/pb_205_trail" />
    </node>
    <Picture ref={sprite} name="sprite" frame={looks[0]} />
  </node>,
);
