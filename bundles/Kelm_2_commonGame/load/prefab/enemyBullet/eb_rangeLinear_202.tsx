import { CircleCollider, prefab } from "#engine";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="ghost">
    <CircleCollider radius={28} />
    <EnemyBullet_RangeLinear_Kelm moveSpeed={600} />
  </Bullet>,
);
