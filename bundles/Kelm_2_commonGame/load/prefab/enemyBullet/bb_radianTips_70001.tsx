import { prefab, ref } from "#engine";
import { EnemyBullet_RadianTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RadianTips_Kelm";
import { HalfMark } from "../../../../../src/battle/enemies/bullets/HalfMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { HalfDisc } from "../../../parts/GroundMark";

const mark = ref(HalfMark);

export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <EnemyBullet_RadianTips_Kelm mark={mark} />
    <HalfDisc name="mark" ref={mark} />
  </node>,
);
