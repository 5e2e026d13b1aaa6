import { ClipPlayer, Picture, prefab, ref } from "#engine";
import { AniEffectNode_Kelm } from "../../../../../src/battle/effects/AniEffectNode_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const PICTURES = "load/prefab/ef/";
const anim = ref(ClipPlayer);

const hit = {
  length: 0.35,
  tracks: [
    track("flash", "scale", 0.35, [0.2, 0.5, 0.4], "quadOut"),
    track("flash", "opacity", 0.35, [255, 255, 0]),
    track("ring", "scale", 0.35, [0.2, 0.55, 0.7], "quadOut"),
    track("ring", "opacity", 0.35, [255, 140, 0]),
  ],
};

export default prefab(
  <node>
    <AniEffectNode_Kelm anim={anim} />
    <ClipPlayer ref={anim} clips={{ hit }} />
    <Picture name="ring" frame={`${PICTURES}ring_ice`} />
    <Picture name="flash" frame={`${PICTURES}flash_ice`} />
  </node>,
);
