import { prefab } from "#engine";
import { NormalDeathAnimEnemy_Kelm } from "../../../../../../src/battle/enemies/kinds/NormalDeathAnimEnemy_Kelm";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(<Enemy name="normal/enemy_045" kind={NormalDeathAnimEnemy_Kelm} radius={46} middle={82} />);
