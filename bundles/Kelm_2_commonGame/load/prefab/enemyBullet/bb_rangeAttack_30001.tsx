import { CircleCollider, type Clip, ClipPlayer, Picture, prefab, ref } from "#engine";
import { EnemyBullet_RangeAttack_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeAttack_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { WideDisc } from "../../../parts/GroundMark";
import { track } from "../../../parts/tracks";
import { OnMark } from "./parts/OnMark";

const RADIUS = 680;
/** Of the dust in the picture. */
const DRAWN = 430;
const LENGTH = 1.03;
const BLADES = 8;
const PICTURES = "load/prefab/enemyBullet/";
const tips = ref(GroundMark);
const storm = ref(ClipPlayer);
const collider = ref(CircleCollider);

const rage: Clip = {
  length: LENGTH,
  tracks: [
    track("wind/dust", "angle", LENGTH, [0, 300]),
    track("wind/dust", "opacity", LENGTH, [255, 255, 255, 0]),
    track("blades", "angle", LENGTH, [0, 800], "quadOut"),
    track("blades", "scale", LENGTH, [0.5, 1, 1, 1.1], "quadOut"),
    track("blades", "opacity", LENGTH, [255, 255, 255, 255, 0]),
  ],
};

/** Swords of wind whirl round whoever lets them loose. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet} width={2 * RADIUS} height={2 * RADIUS}>
    <OnMark ref={collider} radius={RADIUS} />
    <EnemyBullet_RangeAttack_Kelm activeTime={LENGTH} tips={tips} efNode={storm} collider={collider} />
    <WideDisc name="tips" ref={tips} radius={RADIUS} />
    <node name="storm" opacity={0}>
      <ClipPlayer ref={storm} clips={{ rage }} />
      <node name="wind" scale={RADIUS / DRAWN}>
        <Picture name="dust" frame={`${PICTURES}swirl`} />
      </node>
      <node name="blades">
        {Array.from({ length: BLADES }, (_, i) => (
          <node angle={(i * 360) / BLADES}>
            <Picture frame={`${PICTURES}crescent`} x={RADIUS - 130} angle={90} scale={1.35} />
          </node>
        ))}
      </node>
    </node>
  </node>,
);
