import { prefab, ref } from "#engine";
import { EnemyBullet_RoundTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { WideDisc } from "../../../parts/GroundMark";

const mark = ref(GroundMark);

export default prefab(
  <node>
    <EnemyBullet_RoundTips_Kelm mark={mark} />
    <WideDisc name="mark" ref={mark} />
  </node>,
);
