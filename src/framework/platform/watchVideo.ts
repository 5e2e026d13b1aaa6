import { input } from "#engine";
import { holdInput, releaseInput } from "../inputLock";
import { VideoManager } from "./VideoManager";

/** Videos lock the game's input under this name. */
const video = {};

/**
 * Offers the player a video. Until it has ended no other tap counts, so nothing else is paid or taken meanwhile. `onEnd`
 * comes first, and also when he has not watched it.
 */
export function watchVideo(label: string, onWatched: () => void, onEnd: () => void = () => {}): void {
  holdInput(video);
  const end = (): void => {
    releaseInput(video);
    input.renew();
    onEnd();
  };
  VideoManager.getInstance().showVideo(
    label,
    () => {
      end();
      onWatched();
    },
    end,
  );
}
