const FOLDER = "load/prefab/enemy/";

/** Who looks like somebody else, and at what size: a wolf like his father. */
const standIns: Readonly<Record<string, readonly [look: string, size: number]>> = {
  "boss/boss_304": ["boss/boss_106", 1.6],
};

/** Path and size of an enemy's picture. */
export function lookOf(name: string): readonly [path: string, size: number] {
  const [look, size] = standIns[name] ?? [name, 1];
  return [FOLDER + look, size];
}
