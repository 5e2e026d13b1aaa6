import { prefab, ref } from "#engine";
import { EnemyBullet_RadianTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { HalfMark } from "../../../../../src/battle/enemies/bullets/HalfMark";
import { HalfDisc } from "../../../parts/GroundMark";

const mark = ref(HalfMark);

export default prefab(
  <node>
    <EnemyBullet_RadianTips_Kelm mark={mark} />
    <HalfDisc name="mark" ref={mark} />
  </node>,
);
