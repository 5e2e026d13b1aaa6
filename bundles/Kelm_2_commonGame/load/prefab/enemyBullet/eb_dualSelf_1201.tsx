import { CircleCollider, Node, Picture, prefab, ref, Skeleton } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnablePlaySound_Kelm, EnableSound } from "../../../../../src/battle/effects/EnablePlaySound_Kelm";
import { SpineSpeed_Kelm } from "../../../../../src/battle/effects/SpineSpeed_Kelm";
import { EnemyBullet_DualAttackSpine_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_DualAttackSpine_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const body = ref(Node);
const spine = ref(Skeleton);
const point = ref(Node);
const circle = ref(CircleCollider);

/** Smaller than he himself, and without a shadow. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <CircleCollider ref={circle} radius={90} offsetY={170} />
    <EnemyBullet_DualAttackSpine_Kelm
      moveSpeed={210}
      actNode={body}
      spine={spine}
      firePoint={point}
      circleCollider={circle}
    />
    <EnablePlaySound_Kelm soundKey={EnableSound.FQY_FenShen} />
    <ZIndex_Kelm />
    <Picture frame="ui/glow" width={300} height={110} color={0xb79af0} opacity={170} />
    <node name="actNode" ref={body} scale={0.8}>
      <node name="spine" opacity={225}>
        <SpineSpeed_Kelm />
        <Skeleton ref={spine} figure="load/prefab/enemyBullet/dualSelf" />
      </node>
      <node name="firePoint" ref={point} x={130} y={230} />
    </node>
  </node>,
);
