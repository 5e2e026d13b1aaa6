import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="elite/elite_105" radius={62} middle={112} />);
