import { prefab } from "#engine";
import { EnemyBullet_Explosion_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_Explosion_Kelm";
import { Strike } from "./parts/Strike";

export default prefab(<Strike look="blast" size={160} radius={220} kind={EnemyBullet_Explosion_Kelm} />);
