import type { Answers } from "../ask";
import type { LaunchOptions, MiniHost } from "../MiniHost";

/** What the game uses of Kuaishou. */
export interface KuaishouHost extends MiniHost {
  /** Tells that the game is seen, and whether a shortcut on the desktop has led to it. */
  onShow?(listener: (event?: LaunchOptions & { isFromShortcut?: boolean }) => void): void;
  login?(login: Answers<{ code?: string }> & { complete(): void }): void;
  addShortcut?(request: Answers): void;
  /** Puts the game among those that the player uses often. */
  addCommonUse?(request: Answers): void;
}
