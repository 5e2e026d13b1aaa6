import { prefab } from "#engine";
import { ThunderBall } from "../../../parts/ThunderBall";

export default prefab(<ThunderBall frame="load/prefab/playerBullet/thunder_ball" />);
