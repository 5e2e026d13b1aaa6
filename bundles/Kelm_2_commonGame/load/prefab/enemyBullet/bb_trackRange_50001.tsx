import { CircleCollider, type Clip, ClipPlayer, Node, Picture, prefab, ref } from "#engine";
import { EnemyBullet_TrackRange_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_TrackRange_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { WideDisc } from "../../../parts/GroundMark";
import { track } from "../../../parts/tracks";
import { OnMark } from "./parts/OnMark";

const RADIUS = 230;
const PICTURES = "load/prefab/enemyBullet/";
const tips = ref(GroundMark);
const low = ref(Node);
const high = ref(Node);
const collider = ref(CircleCollider);

const turn: Clip = { length: 0.9, loop: true, tracks: [track("dust", "angle", 0.9, [0, 360])] };
const sway: Clip = {
  length: 0.5,
  loop: true,
  tracks: [track("tornado", "scaleX", 0.5, [2.2, -2.2, 2.2]), track("tornado", "angle", 0.5, [-4, 4, -4])],
};

/** A black wind. The hero's middle is hit when he stands in it. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet} width={2 * RADIUS} height={2 * RADIUS}>
    <OnMark ref={collider} radius={RADIUS} />
    <EnemyBullet_TrackRange_Kelm tips={tips} effectNode_x={low} effectNode_s={high} collider={collider} />
    <WideDisc name="tips" ref={tips} radius={RADIUS} />
    <node name="ground" ref={low} opacity={0} scaleY={0.8}>
      <ClipPlayer clips={{ turn }} playOnLoad />
      <Picture name="dust" frame={`${PICTURES}swirl`} />
    </node>
    <node name="air" group={Config.STR_NodeGroup_EnemyBullet} ref={high} opacity={0}>
      <ClipPlayer clips={{ sway }} playOnLoad />
      <Picture name="tornado" frame={`${PICTURES}tornado`} y={200} scale={2.2} />
    </node>
  </node>,
);
