import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="boss/boss_108" radius={82} middle={140} height={316} />);
