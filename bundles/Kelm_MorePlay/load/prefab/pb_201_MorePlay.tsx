import { CircleCollider, Picture, prefab } from "#engine";
import { Config_Kelm as Config } from "../../../../src/data/Config_Kelm";
import { TF2_Bullet_Kelm_MorePlay } from "../../../../src/games/wallDefence/TF2_Bullet_Kelm_MorePlay";

/** A bolt of the great bow. */
export default prefab(
  <node name="pb_201_MorePlay" group={Config.STR_NodeGroup_PlayerBullet}>
    <TF2_Bullet_Kelm_MorePlay />
    <CircleCollider radius={12} offsetY={14} />
    <Picture frame="siege/bolt" scale={0.86} />
  </node>,
);
