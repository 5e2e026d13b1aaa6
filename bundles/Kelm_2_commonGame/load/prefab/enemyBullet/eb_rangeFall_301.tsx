import { prefab } from "#engine";
import { EnemyBullet_RangeFall_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeFall_Kelm";
import { Strike } from "./parts/Strike";

export default prefab(<Strike look="meteor" radius={170} kind={EnemyBullet_RangeFall_Kelm} />);
