/** What all parts of the shell know of the running game. */
export const GameConfig = {
  /** Row of `LevelConfig_scripts` that is played. */
  ModeId: 0,
  /** Set while a level stands; a second tap on the way out then leaves it. */
  isGamePause: false,
};
