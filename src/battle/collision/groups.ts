import { collisionGroups } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";

/** Who can touch whom. Enemies' knives are parried by the hero's. */
collisionGroups.define({
  [Config.STR_NodeGroup_Wall]: [],
  [Config.STR_NodeGroup_Player]: [],
  [Config.STR_NodeGroup_Enemy]: [],
  [Config.STR_NodeGroup_Pot]: [],
  [Config.STR_NodeGroup_PlayerBullet]: [Config.STR_NodeGroup_Enemy, Config.STR_NodeGroup_Pot],
  [Config.STR_NodeGroup_EnemyBullet]: [Config.STR_NodeGroup_Player, Config.STR_NodeGroup_PlayerBullet],
});
