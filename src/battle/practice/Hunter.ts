import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";
import { Novice, towards } from "./Novice";

/** From this id on they count. */
const BIG_PIGS = 40020;

/** Hunts golden pigs: runs after the nearest big one, and gathers what lies about until there is any. */
export class Hunter extends Novice {
  protected override wish(): Vec2 {
    const { x, y } = Data.PlayerNode;
    const [way] = EnemyWatch.ins.enemyArr
      .filter((node) => (node.getComponent(BaseEnemy_Kelm)?.enemyData.id ?? 0) >= BIG_PIGS)
      .map((pig) => ({ x: pig.x - x, y: pig.y - y }))
      .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));
    return way ? towards(way.x, way.y) : super.wish();
  }
}
