import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";

/** Runs something after real time, in a pause too; but not when this battle is over by then. */
export function laterInBattle(seconds: number, action: () => void): void {
  const { PlayerGamingInfo: battle, PlayerNode: hero } = Data;
  setTimeout(() => {
    if (Data.isGaming && Data.PlayerGamingInfo === battle && hero.isValid) action();
  }, seconds * 1000);
}
