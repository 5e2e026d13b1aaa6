import { prefab } from "#engine";
import { EnemyBullet_RangeAttack3_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeAttack3_Kelm";
import { Emitting } from "./parts/Emitting";

export default prefab(<Emitting radius={620} kind={EnemyBullet_RangeAttack3_Kelm} />);
