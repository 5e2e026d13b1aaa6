import { prefab } from "#engine";
import { Boss4_HeiXiongJing_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_HeiXiongJing_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss4_HeiXiongJing_Kelm} name="boss/boss_308" radius={150} middle={260} height={570} />,
);
