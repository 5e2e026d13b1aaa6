import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_020" radius={50} middle={56} />);
