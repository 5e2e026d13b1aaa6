import { prefab, Skeleton } from "#engine";

export default prefab(
  <node>
    <Skeleton figure="load/prefab/ef/ef_super_flying_knife_pre" />
  </node>,
);
