import type { SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import { EnemyConfigMap } from "../../../src/data/enemies/EnemyConfigMap";
import { EnemySkillConfigMap } from "../../../src/data/enemies/EnemySkillConfigMap";
import { leaderNames } from "../../../src/data/enemies/leaderNames";

const maxAlive = 150;
const longestBattle = 480;

/** What the spawner relies on, and what would get lost in a battle. */
export function checkBattle(rows: readonly SpawnRow[]): string[] {
  const last = rows.at(-1);
  const problems = rows.flatMap((row, i) =>
    rowRules
      .filter(({ isBroken }) => isBroken(row, rows[i + 1], rows))
      .map(({ problem }) => `row ${i + 1}, ${row.targetId} at ${row.time} s: ${problem}`),
  );
  if (last?.type !== 3) problems.push("the last row is no boss, so the battle cannot be won");
  if (last && last.time > longestBattle) problems.push(`longer than ${longestBattle} s`);
  return problems;
}

interface RowRule {
  problem: string;
  isBroken(row: SpawnRow, next: SpawnRow | undefined, rows: readonly SpawnRow[]): boolean;
}

const rowRules: readonly RowRule[] = [
  {
    problem: "the next row is earlier and would wait for this one",
    isBroken: (row, next) => next !== undefined && next.time < row.time,
  },
  {
    problem: "no whole level above 0",
    isBroken: (row) => !Number.isInteger(row.enemyLv) || row.enemyLv < 1,
  },
  {
    problem: "a tide that does not clear the field first",
    isBroken: (row, next) => row.targetId === -1 && !(next?.targetId === -2 && next.time === row.time),
  },
  {
    problem: "a boss round without a boss",
    isBroken: (row, next) => row.targetId === -3 && !(next?.type === 3 && next.time === row.time),
  },
  {
    problem: "a boss who is cleared from the field before he has come",
    isBroken: (row, _, rows) =>
      row.type === 3 &&
      rows.slice(rows.indexOf(row)).some(({ targetId, time }) => targetId === -2 && time === row.time),
  },
  {
    problem: "nobody comes",
    isBroken: (row) => row.targetId >= 0 && row.maxCount <= 1 && row.onTimeMaxCount < 1,
  },
  {
    problem: "a leader without a name in leaderNames.ts",
    isBroken: (row) => row.type === 2 && !leaderNames[row.targetId],
  },
  {
    problem: "not done when the field is cleared",
    isBroken: (row, _, rows) =>
      row.targetId >= 0 &&
      rows.some(({ targetId, time }) => targetId < -1 && row.time < time && time < row.time + row.generateTime),
  },
  {
    problem: "another row keeps the same enemy alive, and both count the same living",
    isBroken: (row, _, rows) => keptBeside(row, rows).some(({ targetId }) => targetId === row.targetId),
  },
  {
    problem: `more than ${maxAlive} alive at once`,
    isBroken: (row, _, rows) =>
      keptBeside(row, rows).reduce((sum, { maxCount }) => sum + maxCount, row.maxCount) > maxAlive,
  },
];

/** Rows that keep up a crowd at the moment when this one begins to. */
function keptBeside(row: SpawnRow, rows: readonly SpawnRow[]): SpawnRow[] {
  if (row.maxCount <= 1) return [];
  return rows.filter(
    (other) =>
      other !== row && other.maxCount > 1 && other.time <= row.time && row.time < other.time + other.generateTime,
  );
}

const firstBosses = [10101, 10106, 10107, 10108, 10201];
const firstSkills = [2, 3, 4, 5, 6, 7, 8, 9, 10, 101];

/** The first three chapters keep to foes that a new player can read. */
export function checkForBeginners(rows: readonly SpawnRow[]): string[] {
  const kinds = [...new Set(rows.map((row) => row.targetId))].flatMap((id) => EnemyConfigMap.get(id) ?? []);
  return kinds.flatMap(({ id, prefabId, weaponDataArr }) => {
    const classes = weaponDataArr.map(({ i }) => EnemySkillConfigMap.get(i)?.weaponClassId ?? 0);
    const strange = classes.filter((skill) => !firstSkills.includes(skill)).map((skill) => `skill class ${skill}`);
    if (prefabId > 10000 && !firstBosses.includes(prefabId)) strange.push(`boss ${prefabId}`);
    return strange.map((what) => `${what} of enemy ${id} comes too early`);
  });
}
