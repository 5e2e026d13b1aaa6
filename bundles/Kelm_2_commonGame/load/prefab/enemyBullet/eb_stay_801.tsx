import { BoxCollider, type Clip, ClipPlayer, prefab, ref, Sprite } from "#engine";
import { EnemyBullet_RangeStay_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeStay_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { track } from "../../../parts/tracks";

const anim = ref(ClipPlayer);
const sweep: Clip = {
  length: 0.5,
  tracks: [
    track("slash", "angle", 0.5, [50, -18, -22, -24], "quadOut"),
    track("slash", "scale", 0.5, [0.4, 0.6, 0.62, 0.63], "quadOut"),
    track("slash", "opacity", 0.5, [255, 255, 160, 0]),
  ],
};

/** The sweep of a broad blade. He begins it when the hero is within three quarters of its width. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet} width={200} height={200}>
    <BoxCollider width={190} height={180} offsetX={95} />
    <EnemyBullet_RangeStay_Kelm attackInterval={0.6} anim={anim} />
    <ClipPlayer ref={anim} clips={{ sweep }} />
    <node name="slash" x={66}>
      <Sprite frame="load/prefab/enemyBullet/slash" />
    </node>
  </node>,
);
