/** The state of the running battle, and the modes the game can be in; shared by everybody who takes part. */
// biome-ignore lint/complexity/noStaticOnlyClass: side modes replace parts of it while they run
export class GamingData_Kelm {
  /** A battle of the main chapters is set up or running. */
  static isMainChapterMode = false;
  static isTrialMode = false;
  static isStandOverMode = false;
  static isGoldPigMode = false;
  static isWestModuleMode = false;
  static isGaming = false;

  static currGrade = 0;
  /** Counted from 0. */
  static currChapterIndex = 0;

  /** How many dialogs are open. */
  static disState = 0;
  /** The key box is playing its opening animation. */
  static isOpeningBox = false;

  static isGamePause = false;
  private static pauses = 0;

  /** Everything modal adds 1 while it is open; the battle stands still above 0. */
  static get gamePauseState(): number {
    return GamingData_Kelm.pauses;
  }
  static set gamePauseState(value: number) {
    GamingData_Kelm.pauses = Math.max(0, value);
    GamingData_Kelm.isGamePause = GamingData_Kelm.pauses > 0;
  }
}
