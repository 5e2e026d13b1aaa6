import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="boss/boss_101" radius={82} middle={140} height={352} />);
