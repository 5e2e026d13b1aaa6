import { prefab, ref, Skeleton } from "#engine";
import { PlayerBullet_Special_LangYa_Ef_Charge_Kelm } from "../../../../../../src/battle/weapons/specials/langYa/PlayerBullet_Special_LangYa_Ef_Charge_Kelm";

const spine = ref(Skeleton);

export default prefab(
  <node>
    <PlayerBullet_Special_LangYa_Ef_Charge_Kelm spine={spine} />
    <Skeleton ref={spine} figure="load/prefab/playerBullet/special/langYa_waves" />
  </node>,
);
