import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";

/** The fight stands still meanwhile. A hero who has fallen has no use for a video. */
export function watchVideoInFight(label: string, onWatched: () => void): void {
  if (Data.PlayerCurrHp <= 0) return;
  Data.gamePauseState += 1;
  watchVideo(label, onWatched, () => {
    Data.gamePauseState -= 1;
  });
}
