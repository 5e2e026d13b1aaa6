import { prefab } from "#engine";
import { Boss4_YangKang_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_YangKang_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={Boss4_YangKang_Kelm} name="boss/boss_312" radius={150} middle={260} height={570} />);
