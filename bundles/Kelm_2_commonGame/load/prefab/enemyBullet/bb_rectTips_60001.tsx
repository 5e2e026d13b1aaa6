import { prefab, ref } from "#engine";
import { EnemyBullet_RectTips_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RectTips_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Strip } from "../../../parts/GroundMark";

const mark = ref(GroundMark);

export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <EnemyBullet_RectTips_Kelm mark={mark} />
    <Strip name="mark" ref={mark} isForBody={false} />
  </node>,
);
