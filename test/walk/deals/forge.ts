import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import { XiuXianUtils_Kelm as Rules } from "../../../src/progression/cultivation/XiuXianUtils_Kelm";
import type { Change, Trade } from "../Books";

const EXPERIENCE = "experience of the blade";

/** So many blows in one frame: the fire of the first one is known, the others are left to chance. */
const blows = ([lv, , ball]: PlayerData_Kelm["xiuXianData"], count: number): Change => {
  const first = Rules.getExpBallExp(ball, lv);
  const [least, most] = [0, 4].map((rank) => (count - 1) * Rules.getExpBallExp(rank, lv)) as [number, number];
  return { [Item.c_lingqi]: -300 * count, [EXPERIENCE]: [first + least, first + most] };
};

export const forge: Trade = {
  accounts: {
    "the forge is open": ({ isUnlockXiuShen }) => (isUnlockXiuShen ? 1 : 0),
    [EXPERIENCE]: ({ xiuXianData: [lv, exp] }) =>
      Config.XiuXianConfig.slice(0, lv - 1).reduce((sum, { needExp }) => sum + needExp, exp),
  },
  deals: {
    "the forge opens": { "the forge is open": 1, [Item.c_lingqi]: 1000 },
    "the hammer falls": (now, before) =>
      now.xiuXianData.join() === before.xiuXianData.join()
        ? []
        : Array.from({ length: 10 }, (_, i) => blows(before.xiuXianData, i + 1)),
    "a new blade is begun": (now, before) =>
      Rules.getIsInDujieState(before.xiuXianData[0]) && now.xiuXianData[0] > before.xiuXianData[0]
        ? [{ [EXPERIENCE]: -before.xiuXianData[1] }]
        : [],
  },
};
