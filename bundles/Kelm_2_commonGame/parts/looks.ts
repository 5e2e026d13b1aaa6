const FOLDER = "load/prefab/enemy/";

const bandit = "normal/enemy_008";
const strongman = "normal/enemy_011";
const king = "boss/boss_101";

/** Who is not drawn yet, who stands in for him, and at what size. Whoever gets a picture of his own leaves the list. */
const standIns: Readonly<Record<string, readonly [look: string, size: number]>> = {
  "elite/elite_101": [bandit, 1.5],
  "elite/elite_103": [bandit, 1.5],
  "elite/elite_105": [bandit, 1.5],
  "elite/elite_106": [strongman, 1.25],
  "elite/elite_107": [strongman, 1.25],
  "elite/elite_109": [strongman, 1.25],
  "elite/elite_111": [strongman, 1.25],
  "elite/elite_112": [king, 0.5],
  "elite/elite_113": [king, 0.6],
  ...Object.fromEntries(Array.from({ length: 12 }, (_, i) => [`boss/boss_${301 + i}`, [king, 1.9] as const])),
};

/** Path and size of an enemy's picture. */
export function lookOf(name: string): readonly [path: string, size: number] {
  const [look, size] = standIns[name] ?? [name, 1];
  return [FOLDER + look, size];
}
