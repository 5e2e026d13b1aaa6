import { CircleCollider, ClipPlayer, Picture, prefab, ref } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { PB_202_BP_Kelm } from "../../../../../src/trial/weapons/hammer/PB_202_BP_Kelm";
import { Bolt, strike } from "../../../../Kelm_2_commonGame/parts/Bolt";
import { keyed } from "../../../../Kelm_2_commonGame/parts/tracks";
import { levelClips } from "../../../parts/levelClips";

const anim = ref(ClipPlayer);
const collider = ref(CircleCollider);
/** Seconds in which the hammer comes down. */
const FALL = 0.08;

const clips = levelClips((level) => ({
  ...strike,
  events: [{ time: FALL, call: "onOpenCollider" }],
  tracks: [
    ...strike.tracks,
    keyed("hammer", "frame", [0, `load/bp/pb/pb_202_${level}`]),
    keyed("hammer", "y", [0, 620], [FALL, 120, "quadIn"], [0.18, 190, "quadOut"], [0.32, 170]),
    keyed("hammer", "angle", [0, 70], [FALL, -12, "quadIn"], [0.18, 4, "quadOut"]),
    keyed("hammer", "opacity", [0, 255], [0.26, 255], [0.38, 0]),
  ],
}));

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <Bolt anim={anim} clips={clips} />
    <PB_202_BP_Kelm anim={anim} collider={collider} />
    <CircleCollider ref={collider} radius={150} offsetY={30} />
    <ZIndex_Kelm />
    <Picture name="hammer" frame="load/bp/pb/pb_202_1" />
  </node>,
);
