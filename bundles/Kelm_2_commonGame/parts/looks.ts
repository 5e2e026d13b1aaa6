const FOLDER = "load/prefab/enemy/";

/** Who looks like somebody else, and at what size: a wolf like his father, a double like its master. */
const standIns: Readonly<Record<string, readonly [look: string, size: number]>> = {
  "boss/boss_304": ["boss/boss_106", 1.6],
  "boss/boss_311": ["boss/boss_310", 1],
};

/** Path and size of an enemy's picture. */
export function lookOf(name: string): readonly [path: string, size: number] {
  const [look, size] = standIns[name] ?? [name, 1];
  return [FOLDER + look, size];
}
