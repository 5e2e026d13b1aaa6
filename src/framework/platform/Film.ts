import type { ItemCount } from "../../data/sheetRows";

/** Films a battle, a few seconds at a time, so that the player can share it. */
export interface Film {
  onGameStartResetData(): void;
  /** Films so many seconds, unless they are 0: then until somebody stops it. */
  onRecord_start(seconds: number): void;
  onRecord_resume(seconds: number): void;
  /** Calls back when the film can be shared, if there is one. */
  onRecord_stop(onStopped: () => unknown): void;
  /** Whether the battle was filmed long enough to be shared for a reward. */
  checkGameRecord(): boolean;
  /** Calls back when the player has shared the film. */
  shareGameRecord(onShared: () => void): void;
  /** What today's next share brings, if anything. */
  readonly nextReward: readonly ItemCount[] | null;
  countShare(): void;
}
