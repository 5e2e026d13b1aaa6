import type { StandOverDiaMain_Kelm } from "../../src/battle/endurance/StandOverDiaMain_Kelm";
import type { StandOverDiaSelectSkill_Kelm } from "../../src/battle/endurance/StandOverDiaSelectSkill_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_standOverMain: example<StandOverDiaMain_Kelm>((player) => {
    player.standOver_curDifficulty = 3;
    player.standOver_curMaxDifficulty = 5;
    player.starndOver_maxKill = 214;
    player.starndOver_maxReward = 19;
    return [];
  }),
  dia_standOverDiaSelectSkill: example<StandOverDiaSelectSkill_Kelm>((player) => {
    player.starndOver_lastResetTime = Date.now();
    player.starndOver_lastData = {
      point: 3,
      videoTimes: 2,
      enableSkillIds: [301, 202, 216, 221, 208, 211, 107, 102, 106, 101],
      selectSkillTimesArr: [1, 3, 0, 1, 0, 0, 0, 2, 0, 0],
    };
    return [() => {}];
  }),
};
