import { prefab } from "#engine";
import { Boss4_JinChi_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_JinChi_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss4_JinChi_Kelm} name="boss/boss_306" radius={150} middle={260} height={570}>
    <node name="firePoint_range" x={120} y={260} />
    <node name="atk_range" x={260} />
  </Boss>,
);
