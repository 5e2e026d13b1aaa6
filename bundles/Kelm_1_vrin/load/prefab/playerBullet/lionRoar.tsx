import { prefab, ref, Skeleton } from "#engine";
import { PlayerBullet_LionRoar_Kelm } from "../../../../../src/battle/weapons/lionRoar/PlayerBullet_LionRoar_Kelm";

const spine = ref(Skeleton);

export default prefab(
  <node>
    <PlayerBullet_LionRoar_Kelm spine={spine} />
    <Skeleton ref={spine} figure="load/prefab/playerBullet/lionRoar" />
  </node>,
);
