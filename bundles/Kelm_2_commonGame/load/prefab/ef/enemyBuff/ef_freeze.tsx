import { Picture, prefab } from "#engine";

/** As large as the frames of the enemy for whom the ice was drawn. */
export default prefab(
  <node width={364} height={274}>
    <Picture frame="load/prefab/ef/enemyBuff/ice" />
  </node>,
);
