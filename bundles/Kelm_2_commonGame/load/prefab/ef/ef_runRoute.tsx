import { prefab } from "#engine";
import { Strip } from "../../../parts/GroundMark";

/** Whoever charges gives it his direction, the length of his way and his own width. */
export default prefab(
  <node>
    <Strip name="sprite" />
  </node>,
);
