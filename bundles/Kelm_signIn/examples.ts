import type { SignInDia_Kelm } from "../../src/rewards/signIn/SignInDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_signIn: example<SignInDia_Kelm>((player) => {
    const end = new Date();
    end.setHours(0, 0, 0, 0);
    end.setDate(end.getDate() + 9);
    player.signLastTime = end.getTime();
    player.signRecord = 0b11011;
    return [];
  }),
};
