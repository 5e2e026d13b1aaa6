import { prefab, ref } from "#engine";
import { EnemyBullet_RoundTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RoundTips_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { WideDisc } from "../../../parts/GroundMark";

const mark = ref(GroundMark);

export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <EnemyBullet_RoundTips_Kelm mark={mark} />
    <WideDisc name="mark" ref={mark} />
  </node>,
);
