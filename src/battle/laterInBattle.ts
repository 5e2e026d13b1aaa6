import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";

/** Tells whenever it is asked whether the battle of this moment is still going on. */
export function thisBattle(): () => boolean {
  const { PlayerGamingInfo: battle, PlayerNode: hero } = Data;
  return () => Data.isGaming && Data.PlayerGamingInfo === battle && hero.isValid;
}

/** Runs something after real time, in a pause too; but not when this battle is over by then. */
export function laterInBattle(seconds: number, action: () => void): void {
  const isGoingOn = thisBattle();
  setTimeout(() => {
    if (isGoingOn()) action();
  }, seconds * 1000);
}
