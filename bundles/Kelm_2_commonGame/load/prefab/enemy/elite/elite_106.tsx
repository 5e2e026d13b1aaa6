import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="elite/elite_106" radius={76} middle={120} />);
