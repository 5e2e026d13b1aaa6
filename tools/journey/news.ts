import { SkillConfigMap } from "../../src/data/Config_Kelm";
import { EnemyConfigMap } from "../../src/data/enemies/EnemyConfigMap";
import { nameOfEnemy } from "../../src/data/enemies/leaderNames";
import { Function_descriptionConfig, Function_unlockConfig } from "../../src/data/functionUnlocks";
import { spawnRows } from "../sheets/battle/spawnRows";
import { chapterStages } from "../sheets/battle/stages";

/** Stages as players count them, "1-1", in their order. */
export const stageNames: readonly string[] = chapterStages.map(({ sheet }) => {
  const [chapter, stage] = sheet.split("-").map(Number);
  return `${chapter}-${stage}`;
});

/** Names of all whom a stage brings, the most important of them first. */
export function castOf(stage: string): string[] {
  const played = chapterStages[stageNames.indexOf(stage)];
  return (played ? spawnRows(played) : [])
    .sort((a, b) => b.type - a.type)
    .flatMap(({ targetId }) => EnemyConfigMap.get(targetId) ?? [])
    .map(nameOfEnemy);
}

/** Features and techniques that a victory opens. */
export function openedBy(stage: string): string[] {
  const isHere = (place: readonly number[] | undefined): boolean => place?.join("-") === stage;
  const features = [...Function_unlockConfig].filter(([place]) => isHere(place)).flatMap(([, features]) => features);
  const techniques = [...SkillConfigMap.values()].filter(({ unlockChapter }) => isHere(unlockChapter));
  return [
    ...features.map((feature) => Function_descriptionConfig.get(feature)?.functionName ?? ""),
    ...techniques.map(({ skillName }) => skillName),
  ];
}
