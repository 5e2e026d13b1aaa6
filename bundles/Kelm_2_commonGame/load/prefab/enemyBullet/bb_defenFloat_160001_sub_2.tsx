import { CircleCollider, Node, prefab, ref, Sprite } from "#engine";
import { EnemyBullet_RangeLinear_Route2_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Route2_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Strip } from "../../../parts/GroundMark";
import { Bullet } from "./parts/Bullet";

const circle = ref(CircleCollider);
const route = ref(GroundMark);
const path = ref(Node);

/** Leaves a scorched track. */
export default prefab(
  <Bullet look="ghost">
    <CircleCollider ref={circle} radius={44} />
    <EnemyBullet_RangeLinear_Route2_Kelm moveSpeed={1200} circleCollider={circle} route={route} pathNode={path} />
    <Strip name="route" ref={route} width={130} />
    <node name="path" ref={path} anchorX={0} width={240} height={80} opacity={0} color={0x5a2a24}>
      <Sprite frame="load/prefab/enemyBullet/stripFill" />
    </node>
  </Bullet>,
);
