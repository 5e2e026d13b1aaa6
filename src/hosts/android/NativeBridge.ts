import type { Platforms_Android as AndroidApp } from "./Platforms_Android";

/** What the Android app gives to the game that runs in it. */
interface NativeBridge {
  /** Calls a method without arguments and result. */
  callStatic(className: string, method: string, signature: "()V"): void;
  /** 0 for a player to whom no advertisement is shown. */
  adMode?: number;
}

declare global {
  var nativeBridge: NativeBridge | undefined;
  /** The app reports here how a video ended. */
  var Platforms_Android: AndroidApp;
}
