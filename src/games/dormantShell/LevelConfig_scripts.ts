interface LevelRow {
  /** The row's own place in the list. */
  id: number;
  name: string;
  /** The level's prefab in the bundle "game". */
  prePath: string;
}

/** Row of the game that the shell stands beside. */
export const OWN_MODE = 7;

const row = (name: string, id: number): LevelRow => ({ id, name, prePath: `level/${id}` });

/** The games that the shell can start, one level prefab each. */
export const LevelConfig_scripts: { readonly config: readonly LevelRow[] } = {
  config: [...Array.from({ length: OWN_MODE }, (_, id) => `关卡游戏${id + 1}`), "江湖"].map(row),
};
