import { Picture, prefab } from "#engine";

/** The boss's hand is at its right end. */
export default prefab(<Picture frame="load/prefab/ef/whisk" anchorX={1} />);
