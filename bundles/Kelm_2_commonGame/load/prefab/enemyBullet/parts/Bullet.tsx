import { type NodeProps, Sprite } from "#engine";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

/** Something that an enemy sends out: one of the pictures here, what hurts about it, and what makes it fly. */
export const Bullet = ({ look, children, ...place }: NodeProps & { look: string }) => (
  <node group={Config.STR_NodeGroup_EnemyBullet} {...place}>
    <Sprite frame={`load/prefab/enemyBullet/${look}`} />
    {children}
  </node>
);
