import { Picture, prefab } from "#engine";

/** One of the bomb's blasts; the bomb measures in pixels of the screen. */
export default prefab(
  <node>
    <Picture frame="load/prefab/ef/blast" scale={1280 / 2800} />
  </node>,
);
