import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_027" radius={40} middle={64} />);
