import { EnemyConfigMap } from "../../../data/enemies/EnemyConfigMap";
import { enemyFigures } from "../../../data/enemies/enemyFigures";
import { leaderNames } from "../../../data/enemies/leaderNames";
import { DelegateManager_Kelm as Messages } from "../../../framework/messages/DelegateManager_Kelm";
import { countOf, type SpawnRow } from "./SpawnRow";

/** So many who come within a second stand all around the hero. */
const RING = 6;

/** Says who comes when a row begins, if he has a name or could take the hero unawares. */
export function callOut(row: SpawnRow): void {
  const name = leaderNames[row.targetId];
  const words = name ?? warningOf(row);
  if (words) Messages.onHerald.executeDelegates(words, name !== undefined);
}

function warningOf(row: SpawnRow): string {
  if (row.isGroup) return `${enemyFigures[EnemyConfigMap.get(row.targetId)?.prefabId ?? 0] ?? ""}成群`;
  return row.generateTime <= 1 && countOf(row) >= RING ? "四面受敌" : "";
}
