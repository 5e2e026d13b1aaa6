import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_017" radius={46} middle={84} />);
