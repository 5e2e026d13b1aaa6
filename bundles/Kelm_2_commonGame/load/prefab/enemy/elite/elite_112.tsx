import { prefab } from "#engine";
import { GoldPigEnemy_Kelm } from "../../../../../../src/battle/enemies/kinds/GoldPigEnemy_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="elite/elite_112" kind={GoldPigEnemy_Kelm} radius={50} middle={70} height={178} />);
