import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { VideoManager } from "../../framework/platform/VideoManager";

/** A view's own lock, or the game's. */
interface Lock {
  isCanCtrl: boolean;
}

/**
 * Shows a video for what a view offers. Until it has ended the lock is closed, so that no other tap counts; who does not
 * watch it to its end finds everything as it was.
 */
export function offerVideo(lock: Lock, label: string, onWatched: () => void): void {
  lock.isCanCtrl = false;
  show(label, onWatched, () => {
    lock.isCanCtrl = true;
  });
}

/** The same for a button beside the fight, which stands still meanwhile. */
export function offerVideoInFight(label: string, onWatched: () => void): void {
  Data.gamePauseState += 1;
  globalThis.isCanCtrl = false;
  show(label, onWatched, () => {
    Data.gamePauseState -= 1;
    globalThis.isCanCtrl = true;
  });
}

function show(label: string, onWatched: () => void, onEnd: () => void): void {
  const reward = (): void => {
    onEnd();
    onWatched();
  };
  VideoManager.getInstance().showVideo(label, reward, onEnd);
}
