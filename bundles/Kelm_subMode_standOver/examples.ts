import type { StandOverDiaSelectSkill_Kelm } from "../../src/battle/endurance/StandOverDiaSelectSkill_Kelm";
import { example } from "../../src/stage/example";

export default {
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
