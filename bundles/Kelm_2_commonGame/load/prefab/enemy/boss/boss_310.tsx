import { prefab } from "#engine";
import { Boss4_LingZhiShangRen_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_LingZhiShangRen_Kelm";
import { Boss } from "../../../../parts/Enemy";
import { LamaHands } from "../../../../parts/LamaHands";

export default prefab(
  <Boss kind={Boss4_LingZhiShangRen_Kelm} name="boss/boss_310" radius={150} middle={260} height={570}>
    <LamaHands />
  </Boss>,
);
