import { BoxCollider, prefab } from "#engine";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="javelin">
    <BoxCollider width={190} height={30} />
    <EnemyBullet_RangeLinear_Kelm moveSpeed={700} />
  </Bullet>,
);
