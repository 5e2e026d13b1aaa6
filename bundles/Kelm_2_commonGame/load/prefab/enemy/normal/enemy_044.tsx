import { prefab } from "#engine";
import { ShieldEnemy_Kelm } from "../../../../../../src/battle/enemies/kinds/ShieldEnemy_Kelm";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_044" kind={ShieldEnemy_Kelm} radius={48} middle={82} />);
