import { BoxCollider, prefab, Sprite } from "#engine";
import { EnemyBullet_RotatingKnife_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RotatingKnife_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

/** Of the ring, which is wider than whoever stands in it. */
const RADIUS = 270;

export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <BoxCollider width={130} height={90} offsetX={RADIUS} />
    <EnemyBullet_RotatingKnife_Kelm />
    <node name="sprite" x={RADIUS}>
      <Sprite frame="load/prefab/enemyBullet/ringKnife" />
    </node>
  </node>,
);
