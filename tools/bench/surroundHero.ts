import type { Headless } from "#engine/headless";
import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { EnemyConfigMap } from "../../src/data/enemies/EnemyConfigMap";
import type { EnemyConfigRow } from "../../src/data/enemies/EnemyConfigRow";
import { openBattle } from "./battle";

const kinds = [10100, 10400, 10600, 11200, 11700].map((id) => EnemyConfigMap.get(id) as EnemyConfigRow);
const boss = EnemyConfigMap.get(30100) as EnemyConfigRow;

/** A battle without a screen in which 150 enemies and a boss surround an unarmed hero who walks in circles. */
export async function surroundHero(): Promise<Headless> {
  const game = await openBattle({ steer: (seconds) => ({ x: Math.cos(seconds / 2), y: Math.sin(seconds / 2) }) });
  const horde = EnemyManager_Kelm.ins;
  const bring = (row: EnemyConfigRow, i: number): void => {
    const at = { x: 60 * Math.sqrt(i) * Math.cos(2.4 * i), y: 100 * Math.sqrt(i) * Math.sin(2.4 * i) };
    void horde.onTryGenerateEnemy_normal(row, { enemyLv: 1e6, isGroup: false }, at);
  };
  for (const row of [boss, ...kinds]) bring(row, 40);
  await game.step(5);
  for (let i = 0; horde.getEnemyCount() < 150; i++) bring(kinds[i % kinds.length] as EnemyConfigRow, i + 4);
  return game;
}
