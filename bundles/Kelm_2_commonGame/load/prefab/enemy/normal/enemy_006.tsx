import { prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_006" radius={74} middle={118} />);
