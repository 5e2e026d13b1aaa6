import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="elite/elite_109" radius={76} middle={120} />);
