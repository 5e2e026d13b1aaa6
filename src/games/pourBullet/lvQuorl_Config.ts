/** A kind of zombie: hit points, what a blow takes, seconds between two of them, and pixels a second. */
interface Monster {
  name: string;
  atk: number;
  maxhp: number;
  atkhz: number;
  speed: number;
}

/** Seconds, then kinds of zombies in the order in which they come, and how many there are of each. */
type Round = readonly [nexttime: number, ...roundenemydatas: (readonly [type: number, count: number])[]];

/** Of the last two levels. */
const finale: readonly Round[] = [
  [10, [0, 25]],
  [14, [0, 17], [1, 10]],
  [14, [0, 18], [1, 13]],
  [14, [0, 23], [1, 17]],
  [9, [2, 5], [1, 10]],
  [18, [2, 8], [1, 20], [2, 12]],
];

/** The horde of each level, like the machines in `courses.ts`. */
const waves: readonly (readonly Round[])[] = [
  [
    [7, [0, 50]],
    [12, [0, 50], [1, 15]],
    [11, [0, 40], [1, 17]],
    [11, [0, 30], [1, 18]],
    [11, [2, 3], [1, 20]],
    [9, [0, 15], [1, 20]],
    [16, [1, 8], [2, 5], [1, 22]],
  ],
  [
    [8, [0, 30]],
    [13, [1, 20], [0, 10]],
    [13, [1, 25], [2, 8]],
    [10, [1, 27], [2, 12]],
    [10, [1, 28], [2, 15]],
    [10, [1, 30], [2, 20]],
    [17, [1, 15], [2, 30], [1, 20]],
  ],
  [
    [8, [0, 30]],
    [14, [1, 20], [0, 10]],
    [12, [1, 22], [0, 10]],
    [13, [1, 23], [2, 7]],
    [13, [1, 25], [2, 13]],
    [17, [2, 15], [1, 20], [2, 30]],
  ],
  [
    [8, [0, 30]],
    [13, [1, 15], [0, 30]],
    [12, [1, 18], [0, 20]],
    [12, [1, 22], [2, 10], [0, 10]],
    [13, [2, 13], [1, 18]],
    [16, [2, 17], [1, 20], [2, 40]],
  ],
  [
    [10, [0, 54]],
    [12, [1, 5], [0, 30]],
    [12, [1, 8], [0, 24]],
    [11, [1, 12], [2, 3]],
    [12, [0, 10], [2, 7], [1, 17]],
    [16, [2, 23], [1, 20], [2, 37]],
  ],
  [
    [8, [0, 72]],
    [11, [1, 27], [0, 15]],
    [11, [1, 33], [2, 5]],
    [11, [1, 37], [2, 7]],
    [9, [2, 13], [1, 18]],
    [20, [2, 15], [1, 10], [2, 40]],
  ],
  [
    [8, [0, 60]],
    [12, [0, 30], [1, 13]],
    [14, [0, 25], [1, 17]],
    [12, [0, 20], [1, 20]],
    [10, [2, 5], [1, 20]],
    [18, [2, 15], [1, 7], [2, 30]],
  ],
  [
    [8, [0, 72]],
    [12, [1, 25], [0, 15]],
    [12, [1, 27], [2, 3]],
    [14, [1, 30], [2, 7]],
    [12, [2, 12], [1, 18]],
    [18, [2, 18], [1, 10], [2, 40]],
  ],
  [
    [6, [0, 60]],
    [12, [1, 15], [0, 40]],
    [11, [1, 17], [0, 35]],
    [10, [1, 18], [0, 35]],
    [11, [2, 2], [1, 22]],
    [10, [2, 3], [1, 25]],
    [16, [1, 7], [2, 5], [1, 23]],
  ],
  [
    [8, [0, 72]],
    [11, [1, 27], [0, 15]],
    [12, [1, 33], [2, 5]],
    [12, [1, 37], [2, 7]],
    [10, [2, 13], [1, 18]],
    [19, [2, 15], [1, 10], [2, 50]],
  ],
  [
    [9, [0, 96]],
    [13, [1, 30], [0, 40]],
    [13, [1, 32], [2, 5]],
    [14, [1, 33], [2, 7]],
    [10, [2, 13], [1, 25]],
    [17, [2, 18], [1, 10], [2, 42]],
  ],
  [
    [8, [0, 60], [1, 18]],
    [12, [0, 70], [1, 23]],
    [12, [2, 13], [1, 27]],
    [12, [2, 20], [1, 18]],
    [10, [2, 25], [1, 12]],
    [18, [2, 15], [1, 10], [2, 45]],
  ],
  [
    [8, [0, 72]],
    [12, [1, 27], [2, 7]],
    [11, [1, 33], [2, 10]],
    [11, [1, 37], [2, 13]],
    [10, [2, 13], [1, 18]],
    [19, [2, 15], [1, 10], [2, 60]],
  ],
  [
    [8, [0, 72]],
    [11, [1, 25], [0, 30]],
    [12, [1, 27], [2, 4]],
    [14, [1, 30], [2, 6]],
    [9, [2, 10], [1, 25]],
    [18, [2, 18], [1, 10], [2, 40]],
  ],
  [
    [8, [0, 60]],
    [12, [1, 25], [0, 15]],
    [12, [1, 28], [2, 5]],
    [12, [1, 32], [2, 7]],
    [9, [2, 13], [1, 18]],
    [18, [2, 15], [1, 10], [2, 40]],
  ],
  [
    [8, [0, 72]],
    [13, [1, 13], [0, 50]],
    [13, [1, 18], [0, 35]],
    [12, [1, 23], [2, 7]],
    [12, [1, 20], [2, 8]],
    [18, [2, 15], [1, 10], [2, 40]],
  ],
  [
    [8, [0, 48]],
    [14, [1, 10], [0, 26]],
    [14, [1, 16], [0, 20]],
    [12, [1, 20], [2, 5]],
    [9, [1, 15], [2, 7]],
    [18, [2, 8], [1, 20], [2, 12]],
  ],
  [
    [10, [0, 72]],
    [13, [1, 24], [0, 48]],
    [10, [1, 27], [2, 3]],
    [10, [1, 29], [2, 7]],
    [13, [1, 37], [2, 10]],
    [20, [1, 10], [2, 22], [1, 10], [2, 45]],
  ],
  finale,
  finale,
];

export const lvQuorl_Config = {
  Monsterdata: [
    { name: "普通僵尸", atk: 1, maxhp: 1, atkhz: 4, speed: 90 },
    { name: "中年僵尸", atk: 1, maxhp: 4, atkhz: 4, speed: 90 },
    { name: "铲子僵尸", atk: 2, maxhp: 7, atkhz: 4, speed: 70 },
  ] as const satisfies readonly Monster[],
  createEnemydata: waves,
};

export const monsterOf = (kind: number): Monster => lvQuorl_Config.Monsterdata[kind] ?? lvQuorl_Config.Monsterdata[0];

const countOf = (rounds: readonly Round[]): number =>
  rounds.flatMap(([, ...groups]) => groups).reduce((sum, [, count]) => sum + count, 0);

/** Share of a level's zombies that come before its last round. */
export function beforeLastRound(level: number): number {
  const rounds = lvQuorl_Config.createEnemydata[level] ?? [];
  return countOf(rounds.slice(0, -1)) / countOf(rounds);
}

/** All zombies of a level, and all their hit points. */
export function hordeOf(level: number): { count: number; health: number } {
  const rounds = lvQuorl_Config.createEnemydata[level] ?? [];
  const groups = rounds.flatMap(([, ...all]) => all);
  return {
    count: countOf(rounds),
    health: groups.reduce((sum, [kind, count]) => sum + count * monsterOf(kind).maxhp, 0),
  };
}
