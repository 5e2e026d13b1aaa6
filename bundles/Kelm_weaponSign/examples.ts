import type { WeaponSignDia_Kelm } from "../../src/rewards/weaponSign/WeaponSignDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_weaponSign: example<WeaponSignDia_Kelm>((player) => {
    player.weaponsign_day = 3;
    player.weaponsign_data = [
      [true, true],
      [true, false],
      [true, false],
      ...Array.from({ length: 4 }, (): [boolean, boolean] => [false, false]),
    ];
    return [];
  }),
};
