import { CircleCollider, type Clip, ClipPlayer, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnemyBullet_Reverse_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Reverse_Kelm";
import { track } from "../../../parts/tracks";
import { Bullet } from "./parts/Bullet";

const whirl: Clip = { length: 0.4, loop: true, tracks: [track("", "angle", 0.4, [0, -360])] };

export default prefab(
  <Bullet look="boomerang">
    <CircleCollider radius={80} />
    <EnemyBullet_Reverse_Kelm />
    <ClipPlayer clips={{ whirl }} playOnLoad />
    <ZIndex_Kelm />
  </Bullet>,
);
