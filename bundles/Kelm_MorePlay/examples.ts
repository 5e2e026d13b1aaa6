import { prepareSiege } from "../../src/stage/siege/siege";

export default {
  Kelm_game_TF2_forMorePlay: () => {
    prepareSiege();
    return [];
  },
};
