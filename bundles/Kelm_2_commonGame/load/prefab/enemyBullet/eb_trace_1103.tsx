import { CircleCollider, prefab } from "#engine";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { EnemyBullet_Trace_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Trace_Kelm";
import { Bullet } from "./parts/Bullet";

export default prefab(
  <Bullet look="tiger">
    <CircleCollider radius={50} />
    <EnemyBullet_Trace_Kelm turnSpeedRatio={0.7} />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_LongJuanFeng} />
  </Bullet>,
);
