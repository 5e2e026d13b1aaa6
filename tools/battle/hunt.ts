import { mode } from "../../src/battle/modes/modes";
import { letHunterPlay } from "../../src/battle/practice/practice";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { enter, goHome } from "./fight";
import { placeOf, prepare } from "./strengths";

/** A hunt for golden pigs. */
export interface Hunt {
  hunt: number;
  seed: number;
  /** The stage to which he has come. */
  as: string;
}

export interface HuntOutcome {
  /** Seconds at which big pigs were killed. */
  caught: number[];
  clock: number;
  level: number;
  kills: number;
  coins: number;
}

export async function hunt({ hunt: difficulty, seed, as }: Hunt): Promise<HuntOutcome> {
  const game = await enter(seed, { ...placeOf(as), hunt: difficulty }, (player) => prepare(player, as));
  const caught: number[] = [];
  try {
    const { resultView } = letHunterPlay().hud;
    while (!resultView.active) {
      await game.step();
      while (caught.length < Data.currKillBossCount) caught.push(Data.timer);
    }
    const { timer: clock, currLv: level, currKillEnemyCount: kills, currPickUpCoinCount: picked } = Data;
    const coins = Math.floor(picked * (1 + Data.PlayerGamingInfo.rewardGoldBonus)) + mode().bounty();
    await goHome(game);
    return { caught, clock, level, kills, coins };
  } finally {
    game.close();
  }
}
