import { prefab, Skeleton } from "#engine";
import { EF_PickUpWeapon_Kelm } from "../../../../../src/battle/effects/EF_PickUpWeapon_Kelm";

export default prefab(
  <node>
    <EF_PickUpWeapon_Kelm />
    <Skeleton figure="load/prefab/ef/ef_pickUpWeapon" defaultClip="animation" />
  </node>,
);
