import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="boss/boss_106" radius={90} middle={140} height={345} />);
