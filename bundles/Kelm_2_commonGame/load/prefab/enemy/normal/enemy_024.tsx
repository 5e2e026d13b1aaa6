import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_024" radius={50} middle={90} />);
