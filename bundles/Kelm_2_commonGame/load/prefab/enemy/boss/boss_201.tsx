import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="boss/boss_201" radius={90} middle={155} height={365} />);
