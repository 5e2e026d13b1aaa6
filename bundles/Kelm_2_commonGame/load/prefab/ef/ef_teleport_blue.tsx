import { ClipPlayer, Picture, prefab } from "#engine";
import { EF_BackHome_Kelm } from "../../../../../src/battle/effects/EF_BackHome_Kelm";
import { track } from "../../../parts/tracks";

const PICTURES = "load/prefab/ef/portal_";

const turning = {
  length: 1.6,
  loop: true,
  tracks: [
    track("flat/swirl", "angle", 1.6, [0, 360]),
    track("light", "opacity", 1.6, [150, 255, 150], "sineInOut"),
    track("light", "scaleX", 1.6, [1, 0.92, 1], "sineInOut"),
  ],
};

export default prefab(
  <node>
    <EF_BackHome_Kelm />
    <ClipPlayer clips={{ turning }} playOnLoad />
    <node name="flat" scaleY={0.5}>
      <Picture name="ground" frame={`${PICTURES}ground`} />
      <Picture name="swirl" frame={`${PICTURES}swirl`} />
      <Picture name="core" frame={`${PICTURES}core`} />
    </node>
    <Picture name="light" frame={`${PICTURES}light`} />
  </node>,
);
