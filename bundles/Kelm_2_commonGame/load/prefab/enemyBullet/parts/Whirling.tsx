import { CircleCollider, type Clip, ClipPlayer, Picture } from "#engine";
import { EnemyBullet_Reverse_Kelm } from "../../../../../../src/battle/enemies/bullets/EnemyBullet_Reverse_Kelm";
import { ABOVE_CROWD } from "../../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { track } from "../../../../parts/tracks";

const whirl: Clip = { length: 0.35, loop: true, tracks: [track("thrown", "angle", 0.35, [0, -360])] };

/** Something heavy that is thrown, and comes back. */
export const Whirling = ({ look }: { look: string }) => (
  <node group={Config.STR_NodeGroup_EnemyBullet} zIndex={ABOVE_CROWD}>
    <CircleCollider radius={120} />
    <EnemyBullet_Reverse_Kelm />
    <ClipPlayer clips={{ whirl }} playOnLoad />
    <Picture name="shadow" frame="load/prefab/enemy/shadow" y={-90} width={200} height={60} />
    <Picture name="thrown" frame={`load/prefab/enemyBullet/${look}`} />
  </node>
);
