import { CircleCollider, ClipPlayer, Picture, prefab, ref } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { PB_204_3_BP_Kelm } from "../../../../../src/trial/weapons/lute/PB_204_3_BP_Kelm";
import { keyed } from "../../../../Kelm_2_commonGame/parts/tracks";
import { levelClips } from "../../../parts/levelClips";

const anim = ref(ClipPlayer);
const collider = ref(CircleCollider);

/** From the third level on an echo follows. */
const clips = levelClips((level) => ({
  length: 0.45,
  events: [{ time: 0.25, call: "onCloseCollider" }],
  tracks: [
    keyed("wave", "scale", [0, 0.2], [0.3, 1.1, "quadOut"]),
    keyed("wave", "opacity", [0, 255], [0.15, 255], [0.32, 0]),
    keyed("echo", "scale", [0, 0.2], [0.12, 0.2], [0.45, 1.25, "quadOut"]),
    keyed("echo", "opacity", [0, 0], [0.12, level > 2 ? 200 : 0, "step"], [0.45, 0]),
  ],
}));

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 610}>
    <ClipPlayer ref={anim} clips={clips} />
    <PB_204_3_BP_Kelm anim={anim} collider={collider} />
    <CircleCollider ref={collider} radius={180} />
    {["echo", "wave"].map((name) => (
      <Picture name={name} frame="load/bp/pb/pb_204_burst" />
    ))}
  </node>,
);
