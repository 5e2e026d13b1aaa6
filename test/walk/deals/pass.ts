import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import { ThePassRecordState as State } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import type { Reward } from "../../../src/data/sheetRows";
import type { Deal, Trade } from "../Books";
import { giftOf } from "../giftOf";

/** For each level that went from one state to another. */
const taken =
  (from: State, to: State, price: Record<string, number>): Deal =>
  (now: PlayerData_Kelm, before: PlayerData_Kelm) =>
    [...Config.ThePassRewardConfigMap].flatMap(([track, levels]) =>
      levels.flatMap(({ normalReward, moreReward }, i) => {
        const [old = State.NONE, state] = [before.thePassRewardRecord[track]?.[i], now.thePassRewardRecord[track]?.[i]];
        if (state !== to || old > from || (from === State.NORMAL && old !== from)) return [];
        const rewards: Reward[] = [
          ...(to === State.MORE ? moreReward : []),
          ...(from === State.NORMAL ? [] : normalReward),
        ];
        return [{ ...price, "rewards of the pass": to - old, ...giftOf(now, rewards) }];
      }),
    );

export const pass: Trade = {
  accounts: {
    "rewards of the pass": (player) => player.thePassRewardRecord.flat().reduce((sum, state) => sum + state, 0),
  },
  deals: {
    "the pass pays for free": taken(State.NOT_GOT, State.NORMAL, {}),
    "the pass pays more for a video": taken(State.NORMAL, State.MORE, { "video 47": -1 }),
    "the pass pays both for a video": taken(State.NOT_GOT, State.MORE, { "video 47": -1 }),
    "a new week on the pass": { "rewards of the pass": [-48, -1] },
  },
};
