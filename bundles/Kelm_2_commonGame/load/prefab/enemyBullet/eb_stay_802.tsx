import { BoxCollider, type Clip, ClipPlayer, prefab, ref, Sprite } from "#engine";
import { EnemyBullet_RangeStay_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeStay_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { track } from "../../../parts/tracks";

const anim = ref(ClipPlayer);
const breath: Clip = {
  length: 0.5,
  tracks: [
    track("mist", "scale", 0.5, [0.3, 0.85, 0.95, 1], "quadOut"),
    track("mist", "x", 0.5, [20, 88, 96, 100], "quadOut"),
    track("mist", "opacity", 0.5, [200, 245, 230, 0]),
  ],
};

/** Poison that is blown into the hero's face; who stays in it breathes it twice. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet} width={200} height={150}>
    <BoxCollider width={190} height={130} offsetX={100} />
    <EnemyBullet_RangeStay_Kelm attackInterval={0.3} anim={anim} />
    <ClipPlayer ref={anim} clips={{ breath }} />
    <node name="mist" width={210} height={190}>
      <Sprite frame="load/prefab/enemyBullet/mist" />
    </node>
  </node>,
);
