import type { Node } from "#engine";
import type { GameResMag } from "./assets/GameResMag";
import type { AudioMag as Audio } from "./audio/AudioMag";
import type { VideoManager } from "./platform/VideoManager";

/** What the game, its host and the browser's console share by name. */
declare global {
  /** Buttons and dialogs act only while it is true. The game itself closes it by `holdInput`, for each holder alone. */
  var isCanCtrl: boolean;
  var gameResMag: GameResMag;
  var AudioMag: Audio;
  var vexoVideoManager: VideoManager;
  var waitingLayer: Node | undefined;
  /** Covers the screen with the waiting overlay; `reset` empties its bar. */
  var waitingStartFunc: ((text?: string, reset?: boolean) => void) | undefined;
  /** How far the overlay's bar shall creep, from 0 to 1. */
  var waitingFunc: ((progress: number) => void) | undefined;
  var waitingEndFunc: (() => void) | undefined;
}
