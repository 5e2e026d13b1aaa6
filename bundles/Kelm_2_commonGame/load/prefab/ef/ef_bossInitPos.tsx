import { ClipPlayer, Picture, prefab, ref, Sprite } from "#engine";
import { EF_BossInitPos_Kelm } from "../../../../../src/battle/effects/EF_BossInitPos_Kelm";
import { track } from "../../../parts/tracks";

const PICTURES = "load/prefab/ef/boss_";
const fill = ref(Sprite);

/** The seal throbs like a heart. */
const throb = { length: 0.6, loop: true, tracks: [track("flat/seal", "scale", 0.6, [1, 1.09, 1], "quadOut")] };

export default prefab(
  <node>
    <EF_BossInitPos_Kelm fill={fill} />
    <ClipPlayer clips={{ throb }} playOnLoad />
    <node name="flat" scaleY={0.58}>
      <Picture name="ground" frame={`${PICTURES}ground`} />
      <Picture name="fill" ref={fill} frame={`${PICTURES}fill`} type="filled" fillType="radial" fillStart={0.25} />
      <Picture name="seal" frame={`${PICTURES}seal`} />
    </node>
  </node>,
);
