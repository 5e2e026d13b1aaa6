import { ThePassType as Track } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import { LocalDataManager_Kelm } from "../../../src/record/LocalDataManager_Kelm";
import { takeFree, takeMore } from "../../../src/rewards/pass/claims";
import type { Offer } from "./Offer";

/** His first quest of a week begins it. */
function beActive(player: PlayerData_Kelm): void {
  LocalDataManager_Kelm.getInstance().tryRefreshTheWeeklyActivation();
  player.weeklyActivation = 130;
}

export default {
  "a level of the week on the pass": {
    again: "next week",
    earn: beActive,
    take: () => takeFree(Track.Active, 1),
  },
  "a level of the week with a video": {
    again: "next week",
    earn: beActive,
    take: () => takeMore(Track.Active, 0, () => {}),
  },
  "a level of the hero on the pass": {
    again: "never",
    earn: (player) => {
      player.lv = 5;
    },
    take: () => takeMore(Track.Level, 0, () => {}),
  },
} satisfies Record<string, Offer>;
