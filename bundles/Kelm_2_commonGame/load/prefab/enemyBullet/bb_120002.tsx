import { CircleCollider, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="sword">
    <CircleCollider radius={24} />
    <EnemyBullet_RangeLinear_Kelm moveSpeed={700} />
    <ZIndex_Kelm />
  </Bullet>,
);
