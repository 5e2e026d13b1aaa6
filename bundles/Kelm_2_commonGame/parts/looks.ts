const FOLDER = "load/prefab/enemy/";

const king = "boss/boss_101";

/** Who is not drawn yet, who stands in for him, and at what size. Whoever gets a picture of his own leaves the list. */
const standIns: Readonly<Record<string, readonly [look: string, size: number]>> = Object.fromEntries(
  Array.from({ length: 12 }, (_, i) => [`boss/boss_${301 + i}`, [king, 1.9]]),
);

/** Path and size of an enemy's picture. */
export function lookOf(name: string): readonly [path: string, size: number] {
  const [look, size] = standIns[name] ?? [name, 1];
  return [FOLDER + look, size];
}
