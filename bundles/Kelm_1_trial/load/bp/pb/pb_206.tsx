import { type Clip, ClipPlayer, Node, Picture, prefab, ref, Sprite } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { PB_206_BP_Kelm } from "../../../../../src/trial/weapons/darts/PB_206_BP_Kelm";
import { keyed, track } from "../../../../Kelm_2_commonGame/parts/tracks";
import { levelClips, levelFrames } from "../../../parts/levelClips";

const anim = ref(ClipPlayer);
const aim = ref(Node);
const spriteNode = ref(Node);
const icon = ref(Sprite);
const looks = levelFrames("pb_206");

const ani_fly: Clip = {
  length: 0.4,
  loop: true,
  tracks: [
    track("burst", "opacity", 0.4, [0]),
    track("spriteNode", "opacity", 0.4, [255]),
    track("aim", "opacity", 0.4, [255]),
    track("aim/mark", "scale", 0.4, [1.15, 0.85, 1.15], "smooth"),
  ],
};

const bursts = levelClips((level) => ({
  length: 0.25,
  tracks: [
    track("spriteNode", "opacity", 0.25, [0]),
    track("aim", "opacity", 0.25, [0]),
    keyed("burst", "scale", [0, 0.4], [0.12, 0.9 + 0.15 * level, "quadOut"]),
    keyed("burst", "angle", [0, 0], [0.25, 40]),
    keyed("burst", "opacity", [0, 255], [0.1, 255], [0.25, 0]),
  ],
}));

/** It touches nobody: only he at whom it is aimed is hurt. */
export default prefab(
  <node zIndex={TOP - 500}>
    <ClipPlayer ref={anim} clips={{ ani_fly, ...bursts }} />
    <PB_206_BP_Kelm {...{ anim, aim, spriteNode, icon }} sfArr={looks} />
    <node name="aim" ref={aim}>
      <Picture name="mark" frame="load/bp/pb/pb_206_aim" />
    </node>
    <Picture name="burst" frame="load/bp/pb/pb_206_burst" opacity={0} />
    <node name="spriteNode" ref={spriteNode}>
      <Picture ref={icon} name="icon" frame={looks[0]} />
    </node>
  </node>,
);
