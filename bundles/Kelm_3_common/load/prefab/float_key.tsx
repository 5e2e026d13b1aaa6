import { Picture, prefab } from "#engine";

/** A key on its way to the player. */
export default prefab(
  <node>
    <Picture frame="load/sf/item/10001" width={64} height={64} />
  </node>,
);
