import { prefab, Skeleton } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";

export default prefab(
  <node>
    <ZIndex_Kelm />
    <Skeleton figure="load/prefab/ef/ef_super_frostbolt_fire" />
  </node>,
);
