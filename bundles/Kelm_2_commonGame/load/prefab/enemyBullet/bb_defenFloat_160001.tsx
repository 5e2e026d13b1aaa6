import { prefab } from "#engine";
import { EnemyBullet_DefenFloat_Kelv } from "../../../../../src/battle/enemies/bullets/EnemyBullet_DefenFloat_Kelv";

export default prefab(
  <node>
    <EnemyBullet_DefenFloat_Kelv offsetRange={330} />
  </node>,
);
