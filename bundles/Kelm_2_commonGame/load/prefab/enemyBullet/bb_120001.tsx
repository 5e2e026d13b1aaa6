import { type Clip, ClipPlayer, Picture, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { track } from "../../../parts/tracks";

const PICTURES = "load/prefab/enemyBullet/swordForm/";

const hum: Clip = {
  length: 1.6,
  loop: true,
  tracks: [
    track("light", "angle", 1.6, [0, 26]),
    track("light", "scale", 1.6, [1, 1.08, 1]),
    track("sword", "scaleX", 1.6, [1, 0.97, 1]),
  ],
};

/** Somebody who has become a sword, and stands in the ground. */
export default prefab(
  <node>
    <ZIndex_Kelm />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_HuaShenJian} />
    <ClipPlayer clips={{ hum }} playOnLoad />
    <Picture name="light" frame={`${PICTURES}light`} y={260} />
    <Picture name="cracks" frame={`${PICTURES}cracks`} />
    <Picture name="sword" frame={`${PICTURES}sword`} />
  </node>,
);
