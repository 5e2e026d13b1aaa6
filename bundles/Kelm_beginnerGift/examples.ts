import type { BeginnerGiftDia_Kelm } from "../../src/rewards/beginnerGift/BeginnerGiftDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_beginnerGift: example<BeginnerGiftDia_Kelm>((player) => {
    const start = new Date();
    start.setHours(0, 0, 0, 0);
    start.setDate(start.getDate() - 2);
    player.beginnerGiftSatrtTime = start.getTime();
    player.beginnerGiftState = [true];
    return [];
  }),
};
