import { CircleCollider, type Clip, ClipPlayer, prefab } from "#engine";
import { EnemyBullet_Reverse_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Reverse_Kelm";
import { track } from "../../../parts/tracks";
import { Bullet } from "./parts/Bullet";

const whirl: Clip = { length: 0.36, loop: true, tracks: [track("", "angle", 0.36, [0, -360])] };

/** Fills the way on which it is announced. */
export default prefab(
  <Bullet look="moonBlade">
    <CircleCollider radius={440} />
    <EnemyBullet_Reverse_Kelm fullAt={440} />
    <ClipPlayer clips={{ whirl }} playOnLoad />
  </Bullet>,
);
