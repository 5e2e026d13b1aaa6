import { EnemyConfigMap } from "../../../src/data/enemies/EnemyConfigMap";
import { nameOfEnemy } from "../../../src/data/enemies/leaderNames";
import { maxAlive, mostAtOnce } from "./check";
import { spawnRows } from "./spawnRows";
import type { Stage } from "./stages";

/** What can be played, but may not be what the writer of a stage meant: a line for each kind, with the stages. */
export function remarksOn(stages: readonly Stage[]): string[] {
  const remark = (text: string, detailOf: (stage: Stage) => string): string[] => {
    const details = stages.map((stage) => [stage.sheet, detailOf(stage)]).filter(([, detail]) => detail);
    return details.length > 0 ? [`${text}: ${details.map((words) => words.join(" ")).join("; ")}`] : [];
  };
  return [
    ...remark("The sheet is too short for some, who never come", (stage) => leftOut(stage).map(nameOf).join(", ")),
    ...remark(`More than ${maxAlive} are alive at once if nobody fells the packs`, (stage) => {
      const most = mostAtOnce(spawnRows(stage));
      return most > maxAlive ? String(most) : "";
    }),
  ];
}

/** Those who would come if the sheet had more rows. */
function leftOut(stage: Stage): number[] {
  const { course } = stage;
  const come = actorsOf(stage);
  return actorsOf({ ...stage, course: { ...course, rows: 2 * course.rows } }).filter((id) => !come.includes(id));
}

const actorsOf = (stage: Stage): number[] => [...new Set(spawnRows(stage).map(({ targetId }) => targetId))];

function nameOf(id: number): string {
  const enemy = EnemyConfigMap.get(id);
  return `${enemy && nameOfEnemy(enemy)} ${id}`;
}
