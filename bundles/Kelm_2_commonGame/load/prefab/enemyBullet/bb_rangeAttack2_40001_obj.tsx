import { BoxCollider, type Clip, ClipPlayer, prefab, ref, Sprite } from "#engine";
import { EnemyBullet_RangeAttack2_Obj_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeAttack2_Obj_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { track } from "../../../parts/tracks";

const LENGTH = 0.33;
const box = ref(BoxCollider);
const effect = ref(ClipPlayer);

const hen: Clip = {
  length: LENGTH,
  tracks: [
    track("", "scaleX", LENGTH, [0.3, 1, 1, 1], "quadOut"),
    track("", "scaleY", LENGTH, [1.3, 1, 0.6, 0]),
    track("", "opacity", LENGTH, [255, 255, 200, 0]),
  ],
};

export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <BoxCollider ref={box} height={40} />
    <EnemyBullet_RangeAttack2_Obj_Kelm effectAnimDuration={LENGTH} collider={box} effectNode={effect} />
    <node name="effect" height={90}>
      <ClipPlayer ref={effect} clips={{ hen }} />
      <Sprite frame="load/prefab/enemyBullet/cut" />
    </node>
  </node>,
);
