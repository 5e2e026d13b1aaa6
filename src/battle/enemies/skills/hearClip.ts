import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { NormalEnemy_Kelm } from "../kinds/NormalEnemy_Kelm";

/** The clips of some enemies say themselves when a blow lands; null to listen no more. Clips go on in a pause. */
export function hearClip(enemy: BaseEnemy_Kelm, strike: (() => void) | null): void {
  if (!(enemy instanceof NormalEnemy_Kelm)) return;
  enemy.sprite.calls.onFire = () => {
    if (!Data.isGamePause) strike?.();
  };
}
