import type { LangYaDia_Kelm } from "../../src/progression/specialWeapons/LangYaDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_langya: example<LangYaDia_Kelm>((player) => {
    player.item_addCountById(10004, 1850);
    player.item_addCountById(10005, 2640);
    player.specialWeapon_lvArr = [12];
    player.specialWeapon_stateArr = [312];
    player.specialWeapon_infoArr = [
      [
        [0, 850],
        [1, 0.9],
        [2, 0.3],
        [3, 0.9],
        [4, 2],
      ],
    ];
    player.specialWeapon_currEquipId = 0;
    return [];
  }),
};
