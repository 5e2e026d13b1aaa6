/** Prefab of an enemy, and where on its figure the marks of its buffs sit. */
export interface EnemyPrefabData {
  path: string;
  /** Stun mark, seen from the body: place and scale. */
  stunNPX: number;
  stunNPY: number;
  stunNS: number;
  /** Marks beneath the body. */
  fBNPX: number;
  fBNPY: number;
  fBNS: number;
  /** Marks on the body. */
  bBNPX: number;
  bBNPY: number;
  bBNS: number;
}

type Place = readonly [x: number, y: number, scale: number];

const places: readonly (readonly [prefabIds: number[], stun: Place, beneath: Place, on: Place])[] = [
  [
    [0, 1, 42, 43, 44, 45, 46, 47],
    [0, 219, 1],
    [0, 0, 1],
    [0, 87, 1],
  ],
  [[2], [82, 166, 1], [0, 0, 1], [18, 72, 1]],
  [[3], [-10, 216, 1], [-4, -4, 1], [-14, 107, 1]],
  [
    [4, 20],
    [56.7, 113.7, 1],
    [20, 14, 1.2],
    [0, 55, 1],
  ],
  [[5], [-24.7, 327.2, 1.5], [8, 0, 1.5], [0, 137, 2]],
  [[6], [3.5, 280.9, 1.2], [0, 5, 1.7], [-18, 116, 2]],
  [[7], [1.45, 486.6, 2], [0, 0, 2], [-25, 212, 2.5]],
  [
    [8, 18, 19],
    [0, 155, 1],
    [9, 0, 1.2],
    [0, 64, 1],
  ],
  [[9], [1.2, 321.6, 1.2], [8, 0, 1.7], [-20, 139, 2]],
  [[10], [35.2, 119.6, 1], [0, 0, 1], [0, 60, 1]],
  [[11], [1.2, 231.6, 1.2], [0, 0, 1], [-17, 99, 1.5]],
  [[12], [-4.2, 229.5, 1], [6, 13, 1.5], [-21, 97, 1.7]],
  [
    [13, 21, 22, 23],
    [29.2, 48.9, 0.7],
    [0, 0, 1],
    [0, 47, 1],
  ],
  [[14], [0, 228.281, 0.8], [0, 0, 1], [-8, 104, 1]],
  [[15], [0, 217.184, 0.7], [2, 11, 1], [0, 89, 1]],
  [[16], [-3.99, 247.812, 0.8], [0, 11, 1], [0, 112, 1]],
  [[17], [8.483, 254.224, 0.85], [0, 6, 1], [0, 124, 1]],
  [[24], [40.154, 254.372, 1], [0, 0, 1], [-5.08, 74.514, 1]],
  [
    [25, 26],
    [-7.267, 247.398, 1],
    [0, 0, 1],
    [-3.866, 107.904, 1],
  ],
  [[27], [16.353, 139.969, 0.7], [0, 0, 1], [-17.931, 59.606, 1]],
  [[48], [0, 338, 1], [0, 0, 1], [0, 130, 1]],
  [[101], [0, 219, 1], [0, 6, 1], [-8, 95, 1]],
  [[103], [-10, 216, 1], [0, 9, 1], [-13, 108, 1]],
  [[105], [-24.7, 327.2, 1.5], [8, 0, 1.5], [-10, 127, 2]],
  [[106], [3.5, 280.9, 1.2], [8, 0, 1.5], [-28, 115, 2]],
  [[107], [1.45, 486.6, 2], [4, 0, 1.2], [-26, 102, 1.7]],
  [[109], [1.2, 321.6, 1.2], [4, 15, 1.7], [-26, 145, 2]],
  [
    [111, 112, 113],
    [1.2, 231.6, 1.2],
    [5, 13, 1.2],
    [-12, 102, 1.5],
  ],
  [[10101], [0, 406.9, 1.5], [9, 0, 1], [-1, 123, 1.2]],
  [[10106], [0, 406.9, 1.5], [18, 0, 1], [-14, 150, 2.2]],
  [[10107], [0, 406.9, 1.5], [7, 0, 1], [-22, 137, 2]],
  [[10108], [-29.236, 216.48, 0.75], [8.461, 5, 1.5], [-4.231, 94.133, 1.5]],
  [[10201], [0, 406.9, 1.5], [0, 6, 1.5], [-14, 236, 1.5]],
  [
    [10301, 10302, 10303, 10304, 10305, 10306, 10307, 10308, 10309, 10310, 10311, 10312],
    [12, 394, 1],
    [4, 0, 1.4],
    [-6, 187, 2],
  ],
];

/** Normal enemies have ids up to 100, elites up to 10000, bosses above; 0 stands in for an id that is missing. */
function pathOf(prefabId: number): string {
  if (prefabId > 10000) return `load/prefab/enemy/boss/boss_${prefabId - 10000}`;
  if (prefabId > 100) return `load/prefab/enemy/elite/elite_${prefabId}`;
  return `load/prefab/enemy/normal/enemy_${String(prefabId || 1).padStart(3, "0")}`;
}

export const APKMap_EnemyPrefabData: ReadonlyMap<number, EnemyPrefabData> = new Map(
  places.flatMap(([prefabIds, [stunNPX, stunNPY, stunNS], [fBNPX, fBNPY, fBNS], [bBNPX, bBNPY, bBNS]]) =>
    prefabIds.map((id) => [id, { path: pathOf(id), stunNPX, stunNPY, stunNS, fBNPX, fBNPY, fBNS, bBNPX, bBNPY, bBNS }]),
  ),
);

/** Enemies of the wall defence by enemy id; 0 stands in for an id that is missing. */
export const APMap_EnemyPrefabData: ReadonlyMap<number, { path: string }> = new Map(
  (
    [
      [0, "036"],
      [34, "036"],
      [25, "037"],
      [26, "038"],
      [32, "039"],
      [27, "040"],
      [29, "041"],
      [33, "042"],
      [30, "043"],
      [31, "044"],
      [28, "045"],
      [46, "046"],
      [47, "047"],
      [48, "048"],
      [49, "049"],
      [50, "050"],
      [51, "051"],
    ] as const
  ).map(([id, figure]) => [id, { path: `load/pb/enemy/normal/enemy_${figure}` }]),
);
