import type { Answers } from "../ask";
import type { LaunchOptions, MiniGameApi } from "../MiniGameApi";
import type { VEXO_SDK_KS } from "./VEXO_SDK_KS";

declare global {
  /** What Kuaishou gives to the game that runs in it. */
  var ks: KuaishouApi | undefined;
  var vexo_ks: VEXO_SDK_KS;
}

/** What the game uses of Kuaishou. */
export interface KuaishouApi extends MiniGameApi {
  /** Tells that the game is seen, and whether a shortcut on the desktop has led to it. */
  onShow?(listener: (event?: LaunchOptions & { isFromShortcut?: boolean }) => void): void;
  login?(login: Answers<{ code?: string }> & { complete(): void }): void;
  addShortcut?(request: Answers): void;
  /** Puts the game among those that the player uses often. */
  addCommonUse?(request: Answers): void;
}
