import { Happening, intervalOf, type SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import { EnemyConfigMap } from "../../../src/data/enemies/EnemyConfigMap";
import { EnemySkillConfigMap } from "../../../src/data/enemies/EnemySkillConfigMap";
import { leaderNames } from "../../../src/data/enemies/leaderNames";
import { packSize } from "./estimate";

export const maxAlive = 150;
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

/** Everybody on the field goes. */
const clears = ({ targetId }: SpawnRow): boolean =>
  targetId === Happening.ClearField || targetId === Happening.BossRound;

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
    isBroken: (row, next) =>
      row.targetId === Happening.EnemyTide && !(next?.targetId === Happening.ClearField && next.time === row.time),
  },
  {
    problem: "a boss round without a boss",
    isBroken: (row, next) => row.targetId === Happening.BossRound && !(next?.type === 3 && next.time === row.time),
  },
  {
    problem: "a boss who is cleared from the field before he has come",
    isBroken: (row, _, rows) =>
      row.type === 3 &&
      rows
        .slice(rows.indexOf(row))
        .some(({ targetId, time }) => targetId === Happening.ClearField && time === row.time),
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
      rows.some((other) => clears(other) && row.time < other.time && other.time < row.time + row.generateTime),
  },
  {
    problem: "another row keeps the same enemy alive, and both count the same living",
    isBroken: (row, _, rows) =>
      row.maxCount > 1 && keptAt(row.time, rows).some((other) => other !== row && other.targetId === row.targetId),
  },
  {
    problem: `more than ${maxAlive} to be kept alive at once`,
    isBroken: (row, _, rows) => row.maxCount > 1 && countKept(row.time, rows) > maxAlive,
  },
];

/** Rows that keep up a crowd at a moment. */
const keptAt = (now: number, rows: readonly SpawnRow[]): SpawnRow[] =>
  rows.filter(({ maxCount, time, generateTime }) => maxCount > 1 && time <= now && now < time + generateTime);

const countKept = (now: number, rows: readonly SpawnRow[]): number =>
  keptAt(now, rows).reduce(
    (sum, { maxCount: most, onTimeMaxCount: all }) => sum + (all < 0 ? most : Math.min(most, all)),
    0,
  );

/** Seconds after which a pack has passed. */
const passing = 20;

/** How many are alive in the fullest moment if nobody fells a pack: these come even into a full field. */
export function mostAtOnce(rows: readonly SpawnRow[]): number {
  const packs = rows
    .filter(({ isGroup }) => isGroup)
    .flatMap(({ time, generateTime, onTimeMaxCount: count }) =>
      Array.from({ length: count }, (_, i) => time + i * intervalOf(count, generateTime)),
    );
  const crowds = [...rows.map(({ time }) => time), ...packs].map((now) => {
    const cleared = rows.findLast((row) => clears(row) && row.time <= now)?.time ?? 0;
    const passers = packs.filter((at) => Math.max(cleared, now - passing) <= at && at <= now);
    return countKept(now, rows) + packSize * passers.length;
  });
  return Math.max(...crowds);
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
