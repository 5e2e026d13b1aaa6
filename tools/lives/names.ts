import type { SpawnRow } from "../../src/battle/enemies/spawning/SpawnRow";
import { EnemyConfigMap } from "../../src/data/enemies/EnemyConfigMap";
import { nameOfEnemy } from "../../src/data/enemies/leaderNames";
import { Function_descriptionConfig, Function_unlockConfig } from "../../src/data/functionUnlocks";
import { nameOf } from "../battle/strengths";
import { spawnRows } from "../sheets/battle/spawnRows";
import { chapterStages } from "../sheets/battle/stages";
import { upTo } from "../sheets/sheet";
import { goldPigs } from "../sheets/sideModes";
import { trialWaves } from "../sheets/trial";

/** Stages as players count them, "1-1", in their order. */
export const stageNames: readonly string[] = chapterStages.map(({ sheet }) => {
  const [chapter, stage] = sheet.split("-").map(Number);
  return `${chapter}-${stage}`;
});

/** Hunts for golden pigs, but for the last difficulty: whoever has come there has nothing left to open. */
export const huntNames: readonly string[] = upTo(Object.keys(goldPigs()).length - 1).map((hunt) => nameOf({ hunt }));

/** All where somebody can win or lose. */
export const places = [...stageNames, ...huntNames];

/** Names of all whom a stage brings, the most important of them first. */
export function castOf(stage: string): string[] {
  const played = chapterStages[stageNames.indexOf(stage)];
  return namesOf(played ? spawnRows(played) : []);
}

/** Who holds a layer of the tower. There they come and fight in ways of their own, also those whom he knows from a stage. */
export function holdersOf(layer: number): string[] {
  const rows = trialWaves().flatMap(({ d: [at, , , targetId = 0, type = 0] }) =>
    at === layer ? { targetId, type } : [],
  );
  return namesOf(rows).map((name) => `塔中${name}`);
}

const namesOf = (rows: readonly Pick<SpawnRow, "targetId" | "type">[]): string[] =>
  [...rows]
    .sort((a, b) => b.type - a.type)
    .flatMap(({ targetId }) => EnemyConfigMap.get(targetId) ?? [])
    .map(nameOfEnemy);

/** Features that a victory opens. */
export const openedBy = (stage: string): string[] =>
  [...Function_unlockConfig]
    .filter(([place]) => place.join("-") === stage)
    .flatMap(([, features]) => features)
    .map((feature) => Function_descriptionConfig.get(feature)?.functionName ?? "");
