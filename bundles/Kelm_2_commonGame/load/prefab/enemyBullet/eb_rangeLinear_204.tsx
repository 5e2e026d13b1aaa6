import { BoxCollider, prefab } from "#engine";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { EnemyBullet_RangeLinear_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="sword">
    <BoxCollider width={200} height={30} />
    <EnemyBullet_RangeLinear_Kelm moveSpeed={800} />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_SiSheJian} />
  </Bullet>,
);
