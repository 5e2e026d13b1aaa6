const FOLDER = "load/prefab/enemy/";

const bandit = "normal/enemy_008";
const corpse = "normal/enemy_001";
const wolf = "normal/enemy_004";
const bat = "normal/enemy_013";
const strongman = "normal/enemy_011";
const king = "boss/boss_101";

/** Who is not drawn yet, who stands in for him, and at what size. Whoever gets a picture of his own leaves the list. */
const standIns: Readonly<Record<string, readonly [look: string, size: number]>> = {
  "normal/enemy_002": [wolf, 1.2],
  "normal/enemy_003": [bandit, 1.15],
  "normal/enemy_005": [strongman, 1.4],
  "normal/enemy_006": [strongman, 1.2],
  "normal/enemy_007": [strongman, 2.1],
  "normal/enemy_009": [strongman, 1.4],
  "normal/enemy_010": [wolf, 1],
  "normal/enemy_012": [strongman, 1.1],
  "normal/enemy_014": [bandit, 1.1],
  "normal/enemy_015": [corpse, 1.1],
  "normal/enemy_016": [corpse, 1.1],
  "normal/enemy_017": [bandit, 1.1],
  "normal/enemy_018": [corpse, 1],
  "normal/enemy_019": [bandit, 1],
  "normal/enemy_020": [wolf, 1],
  "normal/enemy_021": [bat, 1],
  "normal/enemy_022": [bat, 1],
  "normal/enemy_023": [bat, 1],
  "normal/enemy_024": [bandit, 1.2],
  "normal/enemy_025": [bandit, 1.2],
  "normal/enemy_026": [bandit, 1.2],
  "normal/enemy_027": [bandit, 0.9],
  "normal/enemy_042": [bandit, 1.1],
  "normal/enemy_043": [bandit, 1.1],
  "normal/enemy_044": [bandit, 1.1],
  "normal/enemy_045": [bandit, 1.1],
  "normal/enemy_046": [bandit, 1.1],
  "normal/enemy_047": [bandit, 1.1],
  "normal/enemy_048": [strongman, 1.5],
  "elite/elite_101": [bandit, 1.5],
  "elite/elite_103": [bandit, 1.5],
  "elite/elite_105": [bandit, 1.5],
  "elite/elite_106": [strongman, 1.25],
  "elite/elite_107": [strongman, 1.25],
  "elite/elite_109": [strongman, 1.25],
  "elite/elite_111": [strongman, 1.25],
  "elite/elite_112": [king, 0.5],
  "elite/elite_113": [king, 0.6],
  "boss/boss_106": [king, 1.1],
  "boss/boss_107": [king, 1.1],
  "boss/boss_108": [king, 1],
  "boss/boss_201": [king, 1.1],
  ...Object.fromEntries(Array.from({ length: 12 }, (_, i) => [`boss/boss_${301 + i}`, [king, 1.9] as const])),
};

/** Path and size of an enemy's picture. */
export function lookOf(name: string): readonly [path: string, size: number] {
  const [look, size] = standIns[name] ?? [name, 1];
  return [FOLDER + look, size];
}
