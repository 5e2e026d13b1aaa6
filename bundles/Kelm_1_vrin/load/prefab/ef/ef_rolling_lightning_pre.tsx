import { prefab, Skeleton } from "#engine";

export default prefab(
  <node>
    <Skeleton figure="load/prefab/ef/ef_rolling_lightning_pre" />
  </node>,
);
