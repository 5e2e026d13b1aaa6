import { prefab } from "#engine";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Strip } from "../../../parts/GroundMark";

/** Whoever charges gives it his direction, the length of his way and his own width. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <Strip name="sprite" />
  </node>,
);
