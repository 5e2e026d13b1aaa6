import { CircleCollider, prefab } from "#engine";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { EnemyBullet_Trace_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Trace_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="tornado">
    <CircleCollider radius={70} />
    <EnemyBullet_Trace_Kelm isRotateNode={false} turnSpeedRatio={0.25} />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_LongJuanFeng} />
  </Bullet>,
);
