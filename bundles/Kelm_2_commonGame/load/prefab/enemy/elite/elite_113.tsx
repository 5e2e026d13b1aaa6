import { prefab } from "#engine";
import { GoldPigEliteEnemy_Kelm } from "../../../../../../src/battle/enemies/kinds/GoldPigEliteEnemy_Kelm";
import { Boss } from "../../../../parts/Enemy";

export default prefab(
  <Boss name="elite/elite_113" kind={GoldPigEliteEnemy_Kelm} radius={60} middle={95} height={245} />,
);
