import { Happening, intervalOf, type SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import { EnemyConfigMap } from "../../../src/data/enemies/EnemyConfigMap";
import { EnemySkillConfigMap } from "../../../src/data/enemies/EnemySkillConfigMap";
import { leaderNames, nameOfEnemy } from "../../../src/data/enemies/leaderNames";
import { minutes } from "../../minutes";
import { packSize } from "./estimate";

export const maxAlive = 150;
const longestBattle = 480;

/** What the spawner relies on, and what would get lost in a battle. */
export function checkBattle(rows: readonly SpawnRow[]): string[] {
  const last = rows.at(-1);
  const problems = rows.flatMap((row, i) =>
    rowRules
      .filter(({ isBroken }) => isBroken(row, rows[i + 1], rows))
      .map(({ problem }) => `${nameOf(row.targetId)} at ${minutes(row.time)}: ${problem}`),
  );
  if (last?.type !== 3) problems.push("the last row is no boss, so the battle cannot be won");
  if (last && last.time > longestBattle) problems.push(`longer than ${minutes(longestBattle)}`);
  return problems;
}

/** The events of a sheet have no names, only numbers below 0. */
export function nameOf(id: number): string {
  const enemy = EnemyConfigMap.get(id);
  return enemy ? `${nameOfEnemy(enemy)} ${id}` : `event ${id}`;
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
    problem: "his level is no whole number above 0; levels.json has that of the stage",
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
    problem: "cleared from the field before he has come; let the tide begin later",
    isBroken: (row, _, rows) =>
      row.type === 3 &&
      rows
        .slice(rows.indexOf(row))
        .some(({ targetId, time }) => targetId === Happening.ClearField && time === row.time),
  },
  {
    problem: "nobody comes, as both counts of the row are too small",
    isBroken: (row) => row.targetId >= 0 && row.maxCount <= 1 && row.onTimeMaxCount < 1,
  },
  {
    problem: "a leader without a name; leaderNames.ts has those of the others",
    isBroken: (row) => row.type === 2 && !leaderNames[row.targetId],
  },
  {
    problem: "not all have come when the field is cleared; let them come sooner",
    isBroken: (row, _, rows) =>
      row.targetId >= 0 &&
      rows.some((other) => clears(other) && row.time < other.time && other.time < row.time + row.generateTime),
  },
  {
    problem:
      "two rows keep him alive at once, but the living are counted by id. Let only one of the scene and its crowd name " +
      "his role (scenes.ts), and give no two roles to him (casts.ts)",
    isBroken: (row, _, rows) =>
      row.maxCount > 1 && keptAt(row.time, rows).some((other) => other !== row && other.targetId === row.targetId),
  },
  {
    problem: `more than ${maxAlive} to be kept alive at once; scenes.ts says how many each scene wants`,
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
