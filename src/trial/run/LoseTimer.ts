import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** Seconds of fighting in which a wave must be won. */
const PATIENCE = 90;

/** The tower's patience with a wave: when it is at its end, so is the hero, unless he is still being guided. */
export const LoseTimer = {
  restart(): void {
    Data.loseTimer = PATIENCE;
  },

  /** False when the time is over. */
  step(dt: number): boolean {
    Data.loseTimer = Math.max(0, Data.loseTimer - dt);
    if (Data.loseTimer > 0 || Data.isGuideBackpack) return true;
    Data.onAttackPlayer(false, Data.PlayerGamingInfo.maxHp, true);
    return false;
  },
};
