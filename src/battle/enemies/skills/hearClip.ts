import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { NormalEnemy_Kelm } from "../kinds/NormalEnemy_Kelm";

/** The clips of some enemies say themselves when a blow lands; null to listen no more. They go on in a pause. */
export function hearClip(enemy: BaseEnemy_Kelm, strike: (() => void) | null): void {
  if (!(enemy instanceof NormalEnemy_Kelm)) return;
  const strikeInFight = (): void => {
    if (!Data.isGamePause) strike?.();
  };
  enemy.sprite.calls.onFire = strike ? strikeInFight : undefined;
}
