/** What a battle tells the device and its host. */
interface HostLink {
  /** A short vibration, in milliseconds. */
  onShake(duration: number): void;
  /** Steps of a new player on his way into the game. */
  onReport_FirstProgress(step: number): void;
  onReport_LevelPlayingState(state: string, chapterIndex: number, stage: number): void;
  onReport_firstGameLv(level: number): void;
  onReport_NotMovingDuration_once(chapterIndex: number, stage: number, seconds: number): void;
  onReport_NotMovingDuration_total(chapterIndex: number, stage: number, seconds: number): void;
  collectMemory(): void;
}

/** Whoever speaks to the host puts his functions here; what is missing is not told. */
export const hostLink: Partial<HostLink> = {};
