import { ClipPlayer, Picture, prefab } from "#engine";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

/** It breathes with the hero. */
const breathe = { length: 1.2, loop: true, tracks: [track("ribs", "scaleX", 1.2, [0.94, 1.03, 0.94], "quadInOut")] };

export default prefab(
  <node>
    <ClipPlayer clips={{ breathe }} playOnLoad />
    <Picture name="ribs" frame="load/prefab/playerBullet/boneClaw_ribs" y={100} />
  </node>,
);
