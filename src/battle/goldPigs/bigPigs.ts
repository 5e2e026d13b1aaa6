import type { Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";
import { isBigPig } from "./isBigPig";

export function nearestBigPig(): Node | null {
  const { x, y } = Data.PlayerNode;
  const distance = (pig: Node): number => Math.hypot(pig.x - x, pig.y - y);
  return EnemyWatch.ins.enemyArr
    .filter((node) => isBigPig(node.getComponent(BaseEnemy_Kelm)?.enemyData.id ?? 0))
    .reduce<Node | null>((nearest, pig) => (nearest && distance(nearest) <= distance(pig) ? nearest : pig), null);
}
