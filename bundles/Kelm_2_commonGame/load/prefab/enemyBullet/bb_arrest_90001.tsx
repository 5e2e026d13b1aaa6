import { type Clip, ClipPlayer, Picture, prefab } from "#engine";
import { EnemyBullet_Arrest_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Arrest_Kelm";
import { track } from "../../../parts/tracks";
import { HERO } from "./parts/OnMark";

const strain: Clip = {
  length: 0.5,
  loop: true,
  tracks: [track("bonds", "scaleX", 0.5, [1.16, 1, 1.04, 1]), track("bonds", "scaleY", 0.5, [0.9, 1, 0.97, 1])],
};

export default prefab(
  <node>
    <EnemyBullet_Arrest_Kelm />
    <ClipPlayer clips={{ strain }} playOnLoad />
    <Picture name="bonds" frame="load/prefab/enemyBullet/bonds" y={HERO.middle - 10} />
  </node>,
);
