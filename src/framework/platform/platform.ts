/** What the game asks of whatever it runs in. */
export interface Platform {
  /** Calls exactly one of the two, once: the first when the video was watched to its end, maybe inside this call. */
  showVideo(onWatched: () => void, onFail?: () => void): void;
  vibrateShort(): void;
  /** Calls exactly one of the two, once. */
  addShortcut(onDone: () => void, onFail?: () => void): void;
  /** A battle or a mini-game is over. */
  gameOver(): void;
  /** A pause or a result has opened, which is a moment for an advertisement. */
  showInsertAd(): void;
  /** Much is no longer needed. */
  collectMemory(): void;
  /** A parameter with which the game was launched. */
  launchParameter(name: string): string | null;
}

/** Where nobody has registered, a video counts as watched and a shortcut as made. */
export const platform: Platform = {
  showVideo: (onWatched) => onWatched(),
  vibrateShort() {},
  addShortcut: (onDone) => onDone(),
  gameOver() {},
  showInsertAd() {},
  collectMemory() {},
  launchParameter: () => null,
};

/** The hosts say here what they do for the game, which so knows none of them. */
export function registerPlatform(services: Platform): void {
  Object.assign(platform, services);
}
