import { prefab, ref } from "#engine";
import { EnemyBullet_RectTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RectTips_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Strip } from "../../../parts/GroundMark";

const mark = ref(GroundMark);

export default prefab(
  <node>
    <EnemyBullet_RectTips_Kelm mark={mark} />
    <Strip name="mark" ref={mark} isForBody={false} />
  </node>,
);
