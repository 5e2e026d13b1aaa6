import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="boss/boss_310" radius={150} middle={260} height={570} />);
