import { prefab } from "#engine";
import { Boss_LingHuChong_Kelm } from "../../../../../../src/battle/bosses/masters/Boss_LingHuChong_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss_LingHuChong_Kelm} name="boss/boss_301" radius={150} middle={260} height={570}>
    <node name="firePoint_range" x={120} y={200} />
  </Boss>,
);
