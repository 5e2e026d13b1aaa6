import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="elite/elite_101" radius={62} middle={112} />);
