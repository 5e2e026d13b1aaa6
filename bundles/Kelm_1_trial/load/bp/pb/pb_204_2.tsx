import { CircleCollider, ClipPlayer, Node, Picture, prefab, ref } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { PB_204_2_BP_Kelm } from "../../../../../src/trial/weapons/lute/PB_204_2_BP_Kelm";
import { keyed, track } from "../../../../Kelm_2_commonGame/parts/tracks";
import { levelClips } from "../../../parts/levelClips";

const anim = ref(ClipPlayer);
const sign = ref(Node);

/** The note dances as it flies. */
const clips = levelClips((level) => ({
  length: 0.4,
  loop: true,
  tracks: [
    keyed("sign/note", "frame", [0, `load/bp/pb/pb_204_2_${level}`]),
    track("sign/note", "angle", 0.4, [-14, 14, -14], "smooth"),
    track("sign/note", "y", 0.4, [-8, 14, -8, 14, -8], "smooth"),
    track("waves", "scale", 0.4, [0.85, 1.2, 0.85], "smooth"),
  ],
}));

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 600}>
    <ClipPlayer ref={anim} clips={clips} />
    <PB_204_2_BP_Kelm anim={anim} sign={sign} />
    <CircleCollider radius={75} />
    <Picture name="waves" frame="load/bp/pb/pb_204_waves" />
    <node name="sign" ref={sign}>
      <Picture name="note" frame="load/bp/pb/pb_204_2_1" />
    </node>
  </node>,
);
