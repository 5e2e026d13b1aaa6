import { Picture, prefab } from "#engine";

/** As large as the frames of those for whom the ice was drawn, so that it fits whoever else gets it. */
export default prefab(
  <node width={460} height={285}>
    <Picture frame="load/prefab/ef/enemyBuff/ice" />
  </node>,
);
