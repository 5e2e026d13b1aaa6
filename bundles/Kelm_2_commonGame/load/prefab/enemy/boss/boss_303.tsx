import { prefab } from "#engine";
import { Boss_FengQingYang_Kelm } from "../../../../../../src/battle/bosses/masters/Boss_FengQingYang_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss kind={Boss_FengQingYang_Kelm} name="boss/boss_303" radius={150} middle={260} height={570} />,
);
