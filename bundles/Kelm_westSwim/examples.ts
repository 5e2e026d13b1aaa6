import type { WestSwimDia_Kelm } from "../../src/journey/WestSwimDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_westswim: example<WestSwimDia_Kelm>((player) => {
    player.highestChapterId_normal = 11;
    player.gongfa_idArr = [201, 202, 203, 205, 206, 208, 209, 210, 211, 214, 216];
    player.gongfa_lvArr = player.gongfa_idArr.map((_, i) => i);
    player.westSwim_useGongFa = [205];
    player.westSwim_Player = true;
    player.westSwim_PassArr = [true, true, false, false];
    player.westSwim_BoxArr = [2, 1, 0, 0];
    player.westSwim_samsaraNum = 2;
    return [];
  }),
};
