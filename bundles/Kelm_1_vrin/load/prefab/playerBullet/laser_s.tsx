import { ClipPlayer, Picture, prefab } from "#engine";
import { PB_SingleEF_BP_Kelm } from "../../../../../src/battle/weapons/laser/PB_SingleEF_BP_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const gleam = {
  length: 0.3,
  loop: true,
  tracks: [track("light", "scale", 0.3, [1, 1.2, 1]), track("rays", "angle", 0.3, [0, 30])],
};

export default prefab(
  <node>
    <PB_SingleEF_BP_Kelm />
    <ClipPlayer clips={{ gleam }} playOnLoad />
    <Picture name="rays" frame="ui/rays" width={90} height={90} color={0xffe9a8} />
    <Picture name="light" frame="ui/glow" width={60} height={60} color={0xfff3c0} />
  </node>,
);
