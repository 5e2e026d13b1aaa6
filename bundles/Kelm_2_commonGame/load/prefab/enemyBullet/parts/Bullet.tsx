import { type NodeProps, Sprite } from "#engine";
import { ABOVE_CROWD } from "../../../../../../src/battle/weapons/depths";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

/**
 * Something that an enemy sends out: one of the pictures here, what hurts about it, and what makes it fly. No large figure
 * hides it.
 */
export const Bullet = ({ look, children, ...place }: NodeProps & { look: string }) => (
  <node group={Config.STR_NodeGroup_EnemyBullet} zIndex={ABOVE_CROWD} {...place}>
    <Sprite frame={`load/prefab/enemyBullet/${look}`} />
    {children}
  </node>
);
