import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";

/**
 * Some blows that have begun end while the fight rests already: nobody hears them under a card. With a gap in milliseconds,
 * many at once are heard as one.
 */
export function playStrikeSound(key: string, gap = 0): void {
  if (!Data.isGamePause) AudioMag.getInstance().playSound_intervalLimit(key, gap);
}
