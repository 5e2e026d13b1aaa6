import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";

/** Offers a video beside the fight, which stands still meanwhile. */
export function offerVideoInFight(label: string, onWatched: () => void): void {
  Data.gamePauseState += 1;
  watchVideo(label, onWatched, () => {
    Data.gamePauseState -= 1;
  });
}
