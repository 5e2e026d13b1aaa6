import { type Clip, ClipPlayer, Picture, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { track } from "../../../parts/tracks";

const PICTURES = "load/prefab/enemyBullet/swordForm/";

/** Longer than he ever stands there. */
const LONG = 10;
const FALL = 0.14;

const stand: Clip = {
  length: LONG,
  tracks: [
    track("sword", "y", FALL, [1100, 0], "quadIn"),
    track("cracks", "scale", FALL * 2, [0, 0, 1.15, 1]),
    track("light", "opacity", FALL * 2, [0, 0, 255]),
    track("light", "angle", LONG, [0, 160]),
    track(
      "light",
      "scale",
      LONG,
      Array.from({ length: 13 }, (_, i) => (i % 2 ? 1.08 : 1)),
    ),
  ],
};

/** Somebody who has become a sword, and stands in the ground. */
export default prefab(
  <node>
    <ZIndex_Kelm />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_HuaShenJian} />
    <ClipPlayer clips={{ stand }} />
    <Picture name="light" frame={`${PICTURES}light`} y={260} />
    <Picture name="cracks" frame={`${PICTURES}cracks`} />
    <Picture name="sword" frame={`${PICTURES}sword`} />
  </node>,
);
