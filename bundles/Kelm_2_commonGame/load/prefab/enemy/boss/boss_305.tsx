import { prefab } from "#engine";
import { Boss4_HuTouRen_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_HuTouRen_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={Boss4_HuTouRen_Kelm} name="boss/boss_305" radius={150} middle={260} height={570} />);
