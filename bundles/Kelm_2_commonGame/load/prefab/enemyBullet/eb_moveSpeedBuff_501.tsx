import { type Clip, ClipPlayer, Particles, prefab, Sprite } from "#engine";
import { track } from "../../../parts/tracks";

/** From one call to the next. */
const call: Clip = {
  length: 0.5,
  loop: true,
  tracks: [track("call", "scale", 0.5, [0.2, 2.4], "quadOut"), track("call", "opacity", 0.5, [230, 160, 0])],
};

/** Somebody here drives on everybody around him. */
export default prefab(
  <node>
    <ClipPlayer clips={{ call }} playOnLoad />
    <node name="call">
      <Sprite frame="load/prefab/enemyBullet/drum" />
    </node>
    <node name="arrows">
      <Particles
        frame="load/prefab/enemyBullet/faster"
        rate={14}
        areaWidth={420}
        areaHeight={260}
        life={0.7}
        speed={190}
        directionSpread={0}
        startScale={0.7}
      />
    </node>
  </node>,
);
