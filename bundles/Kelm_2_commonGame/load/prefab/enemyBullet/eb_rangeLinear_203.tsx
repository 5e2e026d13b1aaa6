import { CircleCollider, prefab } from "#engine";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="arrow">
    <CircleCollider radius={22} />
    <EnemyBullet_RangeLinear_Kelm />
  </Bullet>,
);
