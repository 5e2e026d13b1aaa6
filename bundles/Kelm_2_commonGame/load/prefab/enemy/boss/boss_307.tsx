import { prefab } from "#engine";
import { Boss4_HeiXiongShouLing_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_HeiXiongShouLing_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss4_HeiXiongShouLing_Kelm} name="boss/boss_307" radius={150} middle={260} height={570} />,
);
