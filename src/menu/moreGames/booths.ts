import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";

/**
 * How each game of the fair is entered, with one of its levels if it has any, counted from 1. Those that are missing are
 * still being prepared.
 */
export const entries: Readonly<Record<string, (level: number) => Promise<unknown>>> = {
  MorePlay2_diaozidan: (level) => AssetLoader_Kelm.toPourBulletScene(level),
  MorePlay5_tulong: (level) => AssetLoader_Kelm.toTuLongScene(level),
  MorePlay3_mishixiaochu: (level) => {
    GamingData_Kelm.currChapterIndex = level - 1;
    return AssetLoader_Kelm.toSubModeThreeEliminationScene();
  },
  MorePlay4_pivraGask: () => AssetLoader_Kelm.toRotateSwordGaskScene(),
};
