import { CircleCollider, prefab } from "#engine";
import { EnemyBullet_Trace_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Trace_Kelm";
import { Bullet } from "./parts/Bullet";

/** Slower than the hero, but it turns with him. */
export default prefab(
  <Bullet look="ghost">
    <CircleCollider radius={50} />
    <EnemyBullet_Trace_Kelm moveSpeed={420} traceAngle={75} turnSpeedRatio={0.8} />
  </Bullet>,
);
