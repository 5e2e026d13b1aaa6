import { CircleCollider, prefab } from "#engine";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="swordForm/blade">
    <CircleCollider radius={13} />
    <EnemyBullet_RangeLinear_Kelm moveSpeed={920} />
  </Bullet>,
);
