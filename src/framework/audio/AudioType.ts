/** Sounds that belong to no single room of the game, by their path in the bundle "music". */
export enum AudioType {
  bgm_start = "bgm_start",
  bgm_game = "bgm_game",
  ef_btn = "ef_btn",
  /** A mini-game was lost. */
  XX = "ef_XX",
  /** A mini-game was won. */
  DD = "ef_DD",
  showUI = "ef_showUI",
}
