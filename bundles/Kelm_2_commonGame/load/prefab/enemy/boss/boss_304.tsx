import { prefab } from "#engine";
import { Boss_XiaoLangWang_Kelm } from "../../../../../../src/battle/bosses/masters/Boss_XiaoLangWang_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss_XiaoLangWang_Kelm} name="boss/boss_304" radius={150} middle={200} height={480}>
    <node name="firePoint_range" x={260} y={260} />
  </Boss>,
);
